/*
 * Checks where a wheel opens, which values are refused and with what words, and that a day
 * survives the way to a phone's calendar and back. The last check imitates the phone by shifting
 * instants by its offset.
 */
import { openingValue, read, refusalOf, type WheelMode, write } from './wheelValue'

/**
 * Months count from zero, so this is 10 March; passing it in keeps the results independent of the
 * day of the run.
 */
const now = new Date(2024, 2, 10, 8, 5)
const spring = { min: '2024-03-01', max: '2024-04-15' }

it.each<[WheelMode, string | undefined, { min?: string; max?: string }, string]>([
  ['date', '2024-03-20', spring, '2024-03-20'],
  ['date', '2024-05-20', spring, '2024-04-15'],
  ['date', undefined, spring, '2024-03-01'],
  ['date', 'soon', spring, '2024-03-01'],
  ['date', undefined, { max: '2024-03-09' }, '2024-03-09'],
  ['date', '', {}, '2024-03-10'],
  ['date', '2024-03-20 17:45:00', {}, '2024-03-20'],
  ['time', undefined, {}, '08:05'],
  ['time', '17:30', {}, '17:30'],
  ['datetime', '2024-03-20 17:30', { min: '2024-03-20 17:31' }, '2024-03-20 17:31'],
])('a %s wheel for %p within %p opens at %s', (mode, value, bounds, opening) => {
  expect(openingValue(mode, value, bounds, now)).toBe(opening)
})

it.each<[WheelMode, string, { min?: string; max?: string }, string | undefined]>([
  ['date', '2024-03-01', spring, undefined],
  ['date', '2024-02-29', spring, 'The earliest that can be chosen is 1 Mar 2024'],
  ['date', '2024-04-16', spring, 'The latest that can be chosen is 15 Apr 2024'],
  ['date', '0090-05-09', { max: '2024-03-10' }, 'The earliest that can be chosen is 1 Jan 1900'],
  ['date', '', {}, 'Please enter a valid date or time'],
  ['date', '20270-01-20', {}, 'Please enter a valid date or time'],
  ['time', '00:00', {}, undefined],
  ['datetime', '2024-03-20 17:30', { min: '2024-03-20 17:31' }, 'The earliest that can be chosen is 20 Mar 2024 17:31'],
])('a %s of %p within %p is refused: %p', (mode, value, bounds, refusal) => {
  expect(refusalOf(mode, value, bounds)).toBe(refusal)
})

// The tests run in Malaysia, whose clocks changed in 1982.
it.each([7, 7.5, 8, 9])(
  'a phone whose calendar is %d hours ahead of Greenwich shows and returns the same day',
  (ahead) => {
    const offset = ahead * 3_600_000
    for (const day of ['1935-06-01', '1975-05-01', '1981-12-31', '2024-03-10']) {
      // With the offset added, the UTC text reads as the phone's own clock. For 1975 the engine is
      // at +7:30, so noon is 04:30 UTC and a phone at 7 hours shows 11:30; midnight would show
      // 23:30 of the day before.
      const onWheel = new Date(read('date', day).getTime() + offset).toISOString()
      expect(onWheel.slice(0, 10)).toBe(day)
      const dayBefore = new Date(Date.parse(onWheel) - 86_400_000).toISOString()
      // Taking the offset off turns the phone's clock back into an instant.
      const chosen = new Date(Date.parse(dayBefore) - offset)
      expect(write('date', chosen)).toBe(dayBefore.slice(0, 10))
    }
  },
)
