import type { LeaveDay } from '../LeaveDay'
import type { LeaveCalendar } from './leaveCalendar'

/**
 * Holds the days that were entered, perhaps long ago, against the calendar of now: what of them can still be asked for,
 * and what is gone, be it only one half of a day. Nothing takes its place. How much of a missed day is to be made good the
 * server has said, so that stays.
 */
export function heldDays(entered: LeaveDay[], calendar: LeaveCalendar, isMissed = false) {
  const days: LeaveDay[] = []
  const gone: LeaveDay[] = []
  for (const day of entered) {
    const { time_type: free } = calendar(day.date)
    if (free === 0 || free === day.time_type || (free && isMissed)) days.push(day)
    else if (free && day.time_type === 0) {
      days.push({ ...day, time_type: free })
      gone.push({ ...day, time_type: free === 1 ? 2 : 1 })
    } else gone.push(day)
  }
  return { days, gone }
}
