/*
 * Pins the borders at which a time passes to the next larger unit, against a fixed present.
 */
import { relativeTime } from './relativeTime'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

// 46 days are 1.51 months and round to 2. 330 days round to 11 months, above the highest of 10, so
// they become a year.
it.each([
  [0, '1 seconds ago'],
  [44 * SECOND, '44 seconds ago'],
  [45 * SECOND, '1 minute ago'],
  [89 * SECOND, '1 minute ago'],
  [90 * SECOND, '2 minutes ago'],
  [44 * MINUTE, '44 minutes ago'],
  [45 * MINUTE, '1 hour ago'],
  [21 * HOUR, '21 hours ago'],
  [22 * HOUR, '1 day ago'],
  [36 * HOUR, '2 days ago'],
  [25 * DAY, '25 days ago'],
  [26 * DAY, '1 month ago'],
  [45 * DAY, '1 month ago'],
  [46 * DAY, '2 months ago'],
  [330 * DAY, '1 year ago'],
  [-2 * DAY, 'in 2 days'],
])('%d milliseconds ago: %s', (elapsed, words) => {
  const now = Date.UTC(2024, 2, 1)
  expect(relativeTime(now - elapsed, now)).toBe(words)
})
