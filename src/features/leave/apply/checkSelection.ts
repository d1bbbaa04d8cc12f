import type { TextKey } from '../../../texts/translator'
import { yearOf } from '../../../ui/calendarDates'
import { availableDays, type LeavePolicy } from '../LeavePolicy'
import type { SelectedLeaveDay } from './pickDays'

/** Whether the days are in another year than today. The balance that is known is only this year's. */
export const isOtherYear = (days: { date: string }[], today: string): boolean =>
  days.some(({ date }) => yearOf(date) !== yearOf(today))

/** Why the chosen days can't be asked for, if they can't. */
export function checkSelection(policy: LeavePolicy, days: SelectedLeaveDay[], today: string): TextKey | null {
  const { allow_half_day, subLeaves } = policy
  const available = availableDays(policy)
  if (new Set(days.map(({ date }) => yearOf(date))).size > 1) return 'alert.leaves.crossed_year'
  if (available !== undefined && !isOtherYear(days, today)) {
    if (available === 0) return 'alert.leaves.insufficient_balance'
    if (allow_half_day && subLeaves.length === 0 && days.length > 2 * available) return 'alert.leaves.double_balance'
  }
  return days.length === 0 ? 'alert.leaves.invalid_date' : null
}

/** Emergency leave that starts so soon is asked for with a warning. */
export function isEmergency({ emergency_leave, start_apply_date }: LeavePolicy, start: string, today: string): boolean {
  if (!emergency_leave) return false
  return start_apply_date ? start < start_apply_date : start <= today
}
