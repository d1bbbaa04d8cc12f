import dayjs from 'dayjs'

import { type DayFacts, type LeaveDayMark, otherHalf } from './dayFacts'
import type { TimeType } from './LeaveApplication'
import type { LeavePolicy } from './LeavePolicy'

export interface SelectedLeaveDay extends LeaveDayMark {
  date: string
  time_type: TimeType
  /** Only this part of the day can be asked for. */
  disableModal: boolean
}

const following = (date: string, days = 1): string => dayjs(date).add(days, 'day').format('YYYY-MM-DD')

const isWorkingDaysOnly = ({ count_day_as, is_replacement_policy }: LeavePolicy) =>
  count_day_as === 1 && is_replacement_policy !== 1

function counts(policy: LeavePolicy, mark: LeaveDayMark): boolean {
  if (mark.isAppliedDay || mark.isWorkDay) return false
  return !isWorkingDaysOnly(policy) || !(mark.isHoliday || mark.isOffRestDay)
}

function dayOf({ is_replacement_policy }: LeavePolicy, date: string, mark: LeaveDayMark): SelectedLeaveDay {
  const half = mark.time_type
  // Leave is asked for the half that is left, credit for the half that was worked though it was off.
  const time_type = half ? (is_replacement_policy === 1 ? half : otherHalf(half)) : 0
  return { ...mark, date, time_type, disableModal: Boolean(half) }
}

/** The days that leave from one day to another takes. */
export function pickDays(policy: LeavePolicy, facts: DayFacts, from: string, to: string): SelectedLeaveDay[] {
  const days: SelectedLeaveDay[] = []
  let last = to
  for (let date = from; date <= last; date = following(date)) {
    const mark = facts(date)
    if (counts(policy, mark)) days.push(dayOf(policy, date, mark))
    // Where every day counts, a day that is already taken is made good after the end.
    else if (mark.isAppliedDay && !isWorkingDaysOnly(policy)) last = following(last)
  }
  return days
}

/** How many days in a row the leave always takes; 0 when the user chooses. */
export const consecutiveDays = ({ consecutive_days }: LeavePolicy): number => Number(consecutive_days) || 0

/** After so many days without one that counts, none will come. */
const LONGEST_GAP = 366

/** The days of a leave that always takes the same number of them. None when there aren't enough. */
export function consecutiveRun(policy: LeavePolicy, facts: DayFacts, start: string): SelectedLeaveDay[] {
  const count = consecutiveDays(policy)
  const days: SelectedLeaveDay[] = []
  const end = following(start, count + LONGEST_GAP)
  for (let date = start; days.length < count; date = following(date)) {
    if (date > end) return []
    const mark = facts(date)
    if (counts(policy, mark)) days.push(dayOf(policy, date, mark))
  }
  return days
}

export const selectedDays = (policy: LeavePolicy, facts: DayFacts, start: string, end: string): SelectedLeaveDay[] =>
  consecutiveDays(policy) ? consecutiveRun(policy, facts, start) : pickDays(policy, facts, start, end)
