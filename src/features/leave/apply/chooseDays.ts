import { addDays } from '../../../ui/calendarDates'
import type { LeaveDay } from '../LeaveDay'
import type { LeavePolicy } from '../LeavePolicy'
import { countsEveryDay, type LeaveCalendar } from './leaveCalendar'
import type { DayRange } from './nextRange'

/** What of a date can be asked for, as a list of one day or none. */
function dayOn(date: string, calendar: LeaveCalendar): LeaveDay[] {
  const { time_type } = calendar(date)
  return time_type === undefined ? [] : [{ date, time_type, start_time: '', end_time: '' }]
}

/** After so many days without one that counts, none will come. */
const LONGEST_GAP = 366

/** The days of a leave that always takes the same number of them. None when there aren't enough. */
function daysInARow(count: number, start: string, calendar: LeaveCalendar): LeaveDay[] {
  const days: LeaveDay[] = []
  const end = addDays(start, count + LONGEST_GAP)
  for (let date = start; days.length < count; date = addDays(date, 1)) {
    if (date > end) return []
    days.push(...dayOn(date, calendar))
  }
  return days
}

/** The days that leave from one day to another takes. */
export function chooseDays(policy: LeavePolicy, calendar: LeaveCalendar, { start, end }: DayRange): LeaveDay[] {
  if (policy.consecutive_days) return daysInARow(policy.consecutive_days, start, calendar)
  const days: LeaveDay[] = []
  let last = end
  for (let date = start; date <= last; date = addDays(date, 1)) {
    const found = dayOn(date, calendar)
    days.push(...found)
    // Where every day counts the leave keeps its length: for a day that is already taken, one is added at the end.
    if (found.length === 0 && countsEveryDay(policy)) last = addDays(last, 1)
  }
  return days
}

/** The chosen days with what was entered for them before, unless only the other half of a day is left. */
export const keepEntered = (entered: LeaveDay[], chosen: LeaveDay[]): LeaveDay[] =>
  chosen.map(
    (day) => entered.find(({ date, time_type }) => date === day.date && [time_type, 0].includes(day.time_type)) ?? day,
  )
