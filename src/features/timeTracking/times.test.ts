/*
 * Checks how written times become seconds, read back through formatDuration, and how spans are
 * counted.
 */
import { formatDuration } from '../../ui/formatDuration'
import { secondsBetween, secondsOf } from './times'

test.each([
  ['123:00:00', '123h : 00m : 00s'],
  ['09:05:30', '09h : 05m : 30s'],
  ['5:05:30 PM', '17h : 05m : 30s'],
  ['12:10 AM', '00h : 10m : 00s'],
  ['12:10 PM', '12h : 10m : 00s'],
  ['', '00h : 00m : 00s'],
])('%s is %s', (time, duration) => {
  expect(formatDuration(secondsOf(time))).toBe(duration)
})

// 600 - 85,800 is negative; adding a day's 86,400 gives 1,200.
test('a break may pass midnight', () => {
  expect(secondsBetween('23:50:00', '00:10:00')).toBe(20 * 60)
})
