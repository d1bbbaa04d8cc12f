import type { TextKey } from '../../texts/translator'
import { yearOf } from '../../ui/calendarDates'
import { type LeaveDay, lengthOf } from './LeaveDay'
import type { LeavePolicy } from './LeavePolicy'

export interface LeaveTerms {
  /** How many days are asked for. */
  count: number
  /** Of another year's balance nothing is known. */
  isOtherYear: boolean
  /** Nothing is left. */
  isUsedUp: boolean
  /** More than is left, and other policies give the rest. */
  needsHelp: boolean
  /** More than one request may have. */
  isTooLong: boolean
  /** Why these days can't be asked for, if they can't. */
  fault: TextKey | null
}

/** What a policy permits of the days that are asked for. */
export function leaveTerms(
  policy: LeavePolicy,
  days: Pick<LeaveDay, 'date' | 'time_type'>[],
  today: string,
): LeaveTerms {
  const { is_replacement_policy: isReplacement, has_limit, allow_half_day, subLeaves, leave_count: most } = policy
  const count = lengthOf(days)
  const years = new Set(days.map(({ date }) => yearOf(date)))
  const isOtherYear = days.some(({ date }) => yearOf(date) !== yearOf(today))
  // Undefined where the server doesn't say, or where credit has no limit.
  const left = isOtherYear || (isReplacement && !has_limit) ? undefined : policy.balance
  const isUsedUp = left !== undefined && Math.round(left * 100) === 0
  const hasHelp = subLeaves.length > 0
  const needsHelp = hasHelp && !isOtherYear && count > (policy.balance ?? 0)

  function findFault(): TextKey | null {
    if (years.size > 1) return 'alert.leaves.crossed_year'
    if (isUsedUp) return 'alert.leaves.insufficient_balance'
    // Each day may still become a half.
    if (left !== undefined && allow_half_day && !hasHelp && days.length > 2 * left) return 'alert.leaves.double_balance'
    return days.length === 0 ? 'alert.leaves.invalid_date' : null
  }

  return {
    count,
    isOtherYear,
    isUsedUp,
    needsHelp,
    isTooLong: count > (most || Infinity),
    fault: findFault(),
  }
}

/** Emergency leave that starts so soon is asked for with a warning. */
export function isEmergency({ emergency_leave, start_apply_date }: LeavePolicy, start: string, today: string): boolean {
  if (!emergency_leave) return false
  return start_apply_date ? start < start_apply_date : start <= today
}
