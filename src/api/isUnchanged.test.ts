/*
 * Checks which differences between two loads of a record count as a change. Each row lays some
 * fields over `before`, and both sides pass through the reader `trip` first, because only the
 * fields it names are compared.
 */
import { isUnchanged } from './isUnchanged'
import { asItCame, id, list, maybe, record, text } from './readers'

const trip = record({ id, purpose: text, legs: list(record({ to: text })), ticket: maybe(text), more: asItCame })
/**
 * Only the query after the path may differ. "Road show? Yes" below also holds a question mark, but
 * doesn't begin like an address, so it is compared whole.
 */
const ticket = 'https://files/a/my ticket.pdf?key=a'
const before = { id: 7, purpose: 'Road show', legs: [{ to: 'Ipoh' }, { to: 'Penang' }], ticket, more: null }

it.each([
  ['the same again', {}, true],
  ['an address signed anew', { ticket: 'https://files/a/my ticket.pdf?key=b' }, true],
  ['what no reader names', { served_at: '09:01', legs: [{ to: 'Ipoh', served_at: 1 }, { to: 'Penang' }] }, true],
  ['another order', { legs: [{ to: 'Penang' }, { to: 'Ipoh' }] }, true],
  ['a number as a text, and nothing in another way', { id: '7', more: undefined }, true],
  ['another text', { purpose: 'Two months in London' }, false],
  ['another file', { ticket: 'https://files/b/my ticket.pdf?key=a' }, false],
  ['no file any more', { ticket: null }, false],
  ['one entry less', { legs: [{ to: 'Ipoh' }] }, false],
  ['one entry more', { legs: [...before.legs, { to: 'London' }] }, false],
  ['a question with another end', { purpose: 'Road show? Yes' }, false],
  ['a list where nothing was', { more: [1] }, false],
])('tells whether a record has changed: %s', (_, change, expected) => {
  expect(isUnchanged(trip({ ...before, ...change }), trip(before))).toBe(expected)
  // Within a list and with the sides swapped, the result must be the same.
  expect(isUnchanged([trip(before)], [trip({ ...before, ...change })])).toBe(expected)
})
