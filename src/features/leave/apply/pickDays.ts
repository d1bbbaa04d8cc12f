import { addDays } from '../../../ui/calendarDates'
import type { TimeType } from '../EnteredDay'
import type { LeavePolicy } from '../LeavePolicy'
import type { DayFacts, LeaveDayMark } from './dayFacts'

export interface SelectedLeaveDay extends Omit<LeaveDayMark, 'time_type'> {
  date: string
  time_type: TimeType
  /** Only this part of the day can be asked for. */
  disableModal: boolean
}

/** Whether weekends and holidays count as days of the leave, too. */
const countsEveryDay = (policy: LeavePolicy) => policy.count_day_as !== 1 && !policy.is_replacement_policy

function counts(policy: LeavePolicy, { isAppliedDay, isWorkDay, isHoliday, isOffRestDay }: LeaveDayMark): boolean {
  if (isAppliedDay || isWorkDay) return false
  return policy.is_replacement_policy || countsEveryDay(policy) || !(isHoliday || isOffRestDay)
}

const dayOf = (date: string, mark: LeaveDayMark): SelectedLeaveDay => ({
  ...mark,
  date,
  time_type: mark.time_type ?? 0,
  disableModal: Boolean(mark.time_type),
})

/** The days that leave from one day to another takes. */
export function pickDays(policy: LeavePolicy, facts: DayFacts, from: string, to: string): SelectedLeaveDay[] {
  const days: SelectedLeaveDay[] = []
  let last = to
  for (let date = from; date <= last; date = addDays(date, 1)) {
    const mark = facts(date)
    if (counts(policy, mark)) days.push(dayOf(date, mark))
    // Where every day counts the leave keeps its length: for a day that is already taken, one is added at the end.
    else if (countsEveryDay(policy)) last = addDays(last, 1)
  }
  return days
}

/** After so many days without one that counts, none will come. */
const LONGEST_GAP = 366

/** The days of a leave that always takes the same number of them. None when there aren't enough. */
function consecutiveRun(policy: LeavePolicy, facts: DayFacts, start: string): SelectedLeaveDay[] {
  const { consecutive_days: count = 0 } = policy
  const days: SelectedLeaveDay[] = []
  const end = addDays(start, count + LONGEST_GAP)
  for (let date = start; days.length < count; date = addDays(date, 1)) {
    if (date > end) return []
    const mark = facts(date)
    if (counts(policy, mark)) days.push(dayOf(date, mark))
  }
  return days
}

export const selectedDays = (policy: LeavePolicy, facts: DayFacts, start: string, end: string): SelectedLeaveDay[] =>
  policy.consecutive_days ? consecutiveRun(policy, facts, start) : pickDays(policy, facts, start, end)
