import { isUnchanged } from './isUnchanged'
import { asItCame, list, maybe, record, text } from './readers'

const trip = record({ purpose: text, legs: list(record({ to: text })), ticket: maybe(text), more: asItCame })
const before = { purpose: 'Road show', legs: [{ to: 'Ipoh' }, { to: 'Penang' }], ticket: 'https://files/1.pdf?key=a' }

it.each([
  ['the same again', {}, true],
  ['an address signed anew', { ticket: 'https://files/1.pdf?key=b' }, true],
  ['what no reader names', { served_at: '09:01', legs: [{ to: 'Ipoh', served_at: 1 }, { to: 'Penang' }] }, true],
  ['another text', { purpose: 'Two months in London' }, false],
  ['another file', { ticket: 'https://files/2.pdf?key=a' }, false],
  ['no file any more', { ticket: null }, false],
  ['one entry less', { legs: [{ to: 'Ipoh' }] }, false],
  ['one entry more', { legs: [...before.legs, { to: 'London' }] }, false],
  ['a question with another end', { purpose: 'Road show? Yes' }, false],
  ['a list where nothing was', { more: [] }, false],
])('tells whether a record has changed: %s', (_, change, expected) => {
  expect(isUnchanged(trip({ ...before, ...change }), trip(before))).toBe(expected)
  expect(isUnchanged([trip(before)], [trip({ ...before, ...change })])).toBe(expected)
})
