import { addDays, datesBetween } from '../../../ui/calendarDates'
import type { LeaveDay } from '../LeaveDay'
import type { LeavePolicy } from '../LeavePolicy'
import { countsEveryDay, type LeaveCalendar } from './leaveCalendar'
import { type DayRange, rangeOf } from './nextRange'

/** After so many days without one that counts, none will come. */
const LONGEST_GAP = 366

/**
 * With which day a leave ends. Some take a number of days, whichever those are: always the same number, or, where every
 * day counts, as many as were chosen. Nothing where there aren't enough.
 */
function lastDay(policy: LeavePolicy, calendar: LeaveCalendar, { start, end }: DayRange): string | undefined {
  const count = policy.consecutive_days || (countsEveryDay(policy) && datesBetween(start, end).length)
  if (!count) return end
  const dates = datesBetween(start, addDays(start, count + LONGEST_GAP))
  return dates.filter((date) => calendar(date).time_type !== undefined)[count - 1]
}

/** The days with what was entered for one of them, which may be new among them. */
export const enterDay = (entered: LeaveDay[], day: LeaveDay): LeaveDay[] =>
  [...entered.filter(({ date }) => date !== day.date), day].sort((one, other) => (one.date < other.date ? -1 : 1))

/** What can be asked for from one day to another, each day as it was entered; and what is gone of that. */
function daysWithin({ start, end }: DayRange, entered: LeaveDay[], calendar: LeaveCalendar, isMissed = false) {
  const days: LeaveDay[] = []
  const gone: LeaveDay[] = []
  for (const date of datesBetween(start, end)) {
    const { time_type: free } = calendar(date)
    const day = entered.find((one) => one.date === date)
    if (!day) {
      if (free !== undefined) days.push({ date, time_type: free, start_time: '', end_time: '' })
    } else if (free === 0 || free === day.time_type || (free && isMissed && day.time_type === 0)) days.push(day)
    else if (free && day.time_type === 0) {
      days.push({ ...day, time_type: free })
      gone.push({ ...day, time_type: free === 1 ? 2 : 1 })
    } else gone.push(day)
  }
  return { days, gone }
}

/**
 * The days of a leave from when they are chosen until they are sent, perhaps long after: what lies between the first and
 * the last is worked out anew each time. What somebody has taken meanwhile, perhaps by this very request, is gone, and
 * nothing takes its place. Of a missed day all is to be made good, where the server has said so.
 */
export function heldDays(policy: LeavePolicy, entered: LeaveDay[], calendar: LeaveCalendar, isMissed = false) {
  const range = rangeOf(entered)
  const isTaken = entered.some(({ date }) => calendar(date).isAppliedDay)
  const end = policy.consecutive_days && !isTaken ? lastDay(policy, calendar, range) : undefined
  return daysWithin({ ...range, end: end ?? range.end }, entered, calendar, isMissed)
}

/** The days that leave takes when it is chosen from one day to another. Those that were entered before keep their parts. */
export function chooseDays(
  policy: LeavePolicy,
  range: DayRange,
  entered: LeaveDay[],
  calendar: LeaveCalendar,
): LeaveDay[] {
  const end = lastDay(policy, calendar, range)
  const kept = daysWithin(rangeOf(entered), entered, calendar).days
  return end ? daysWithin({ ...range, end }, kept, calendar).days : []
}
