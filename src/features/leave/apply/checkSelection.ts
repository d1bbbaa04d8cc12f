import type { TextKey } from '../../../texts/translator'
import { yearOf } from '../../../ui/calendarDates'
import type { LeavePolicy } from '../LeavePolicy'
import type { SelectedLeaveDay } from './pickDays'

/** Whether the days are in another year than today. The balance that is known is only this year's. */
export const isOtherYear = (days: { date: string }[], today: string): boolean =>
  days.some(({ date }) => yearOf(date) !== yearOf(today))

/** Why the chosen days can't be asked for, if they can't. */
export function checkSelection(policy: LeavePolicy, days: SelectedLeaveDay[], today: string): TextKey | null {
  const { allow_half_day, subLeaves = [] } = policy
  // Not a number where the server doesn't say it; then nothing is checked against it.
  const balance = parseFloat(String(policy.balance))
  if (new Set(days.map(({ date }) => yearOf(date))).size > 1) return 'alert.leaves.crossed_year'
  if (!isOtherYear(days, today)) {
    if (balance === 0) return 'alert.leaves.insufficient_balance'
    if (allow_half_day && subLeaves.length === 0 && days.length > 2 * balance) return 'alert.leaves.double_balance'
  }
  return days.length === 0 ? 'alert.leaves.invalid_date' : null
}

/** Emergency leave that starts so soon is asked for with a warning. */
export function isEmergency({ emergency_leave, start_apply_date }: LeavePolicy, start: string, today: string): boolean {
  if (!emergency_leave) return false
  return start_apply_date ? start < start_apply_date : start <= today
}
