/*
 * Feeds the readers what a server may write in place of the expected value, and checks what they
 * make of it. Records, lists and dates are covered in turn, the dates also with an engine that
 * refuses to read any.
 */
import { day, flag, id, list, maybe, moment, number, oneOf, oneOrMore, record, text } from './readers'

const person = record({
  id,
  name: text,
  days: number,
  is_pa: flag,
  part: oneOf(0, 1, 2),
  boss: maybe(record({ name: text })),
})
/**
 * What `person` makes of nothing at all: `part` falls back to the first value given to `oneOf`,
 * while a missing number stays undefined rather than 0.
 */
const nobody = { id: '', name: '', days: undefined, is_pa: false, part: 0, boss: undefined }

test.each([
  [
    { id: 7, name: 2024, days: '7.50', is_pa: '1', part: '2', boss: {} },
    { id: 7, name: '2024', days: 7.5, is_pa: true, part: 2, boss: { name: '' } },
  ],
  [
    { id: '07', name: null, days: '', is_pa: '0', part: 9, boss: '' },
    { ...nobody, id: '07' },
  ],
  [
    { name: {}, days: 'many', is_pa: null, level: 3, boss: [] },
    { ...nobody, level: 3 },
  ],
  [[], nobody],
  ['text', nobody],
])('the record %j', (written, read) => {
  expect(person(written)).toEqual(read)
  // Reading a record that was read before must change nothing.
  expect(person(person(written))).toEqual(read)
})

test.each([
  [[null, { name: 'Aina' }, '', []], ['Aina']],
  [{ 1: { name: 'Aina' } }, []],
  [null, []],
])('the list %j', (written, names) => {
  // A record in place of a list gives no entries here, whereas `oneOrMore` below takes it for the
  // only one.
  expect(list(person)(written).map(({ name }) => name)).toEqual(names)
})

it('takes the only record for a list of one', () => {
  expect(oneOrMore(person)({ name: 'Aina' })).toEqual(oneOrMore(person)([{ name: 'Aina' }]))
  expect([null, 'None yet', {}].flatMap(oneOrMore(person))).toEqual([])
})

// Both are the same instant, and the day is taken in the local time zone, so the tests must run in
// one at least eight hours ahead of UTC.
test.each([
  ['2026-12-18T16:00:00.000000Z', '2026-12-19'],
  ['2026-12-19T00:00:00+08:00', '2026-12-19'],
])('%j is the day %j in Malaysia', (written, date) => {
  expect(day(written)).toBe(date)
})

describe('on a phone, whose engine reads no dates in words', () => {
  beforeAll(() => {
    // Any attempt to make a date now throws, so these rows pass only if the text itself is taken
    // apart.
    jest.spyOn(globalThis, 'Date').mockImplementation(() => {
      throw new Error('The engine was asked')
    })
  })
  afterAll(() => jest.restoreAllMocks())

  // "9 Dec 2026" has "dec" at index 11, which gives month 12, and the day is padded to "09".
  // "soon" fits no form: it stays as a moment, but is no day.
  test.each([
    ['2026-12-19', '2026-12-19', '2026-12-19'],
    ['2026-12-19 09:00:00', '2026-12-19 09:00:00', '2026-12-19'],
    ['9 Dec 2026', '2026-12-09', '2026-12-09'],
    ['09-Dec-2026', '2026-12-09', '2026-12-09'],
    ['19 December 2026, 09:00', '2026-12-19 09:00', '2026-12-19'],
    ['Sat, 19 Dec 2026 09:00:00', '2026-12-19 09:00:00', '2026-12-19'],
    ['December 9, 2026', '2026-12-09', '2026-12-09'],
    ['2026/12/9 09:00', '2026-12-09 09:00', '2026-12-09'],
    ['0000-00-00 00:00:00', '', ''],
    ['soon', 'soon', ''],
    [null, '', ''],
  ])('%j is the moment %j of the day %j', (written, time, date) => {
    expect([moment(written), day(written)]).toEqual([time, date])
  })
})
