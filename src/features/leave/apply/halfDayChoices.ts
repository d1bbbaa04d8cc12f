import type { DayPart, LeaveDay } from '../LeaveDay'
import type { LeavePolicy } from '../LeavePolicy'
import type { LeaveTerms } from '../leaveTerms'
import type { LeaveCalendar } from './leaveCalendar'

/** The morning, the afternoon and the full day. */
const PARTS: DayPart[] = [1, 2, 0]

interface Leave {
  policy: LeavePolicy
  terms: Pick<LeaveTerms, 'needsHelp'>
  days: LeaveDay[]
  calendar: LeaveCalendar
  /** Each day is asked for as it came. */
  arePartsFixed: boolean
}

interface DayChoice {
  day: LeaveDay
  /** What the day can be, including what it is. */
  parts: DayPart[]
}

/**
 * What each day of a leave can be: every rule for half days stands here, and in the development server in `countDays`. Null
 * where halves don't matter, so that the first and the last day say it all.
 */
export function halfDayChoices({ policy, terms, days, calendar, arePartsFixed }: Leave): DayChoice[] | null {
  // What other policies help out with is taken by whole days.
  const allowsHalves = policy.is_replacement_policy || (policy.allow_half_day && !terms.needsHelp)
  // Of any other day only one half counts or is left, and that is what was asked for.
  const isWholeDayFree = ({ date }: LeaveDay) => calendar(date).time_type === 0

  function canBe(day: LeaveDay, part: DayPart): boolean {
    if (part === day.time_type) return true
    if (arePartsFixed || !isWholeDayFree(day)) return false
    return part === 0 || allowsHalves
  }

  // It needs its times; or it was entered when halves were allowed, and may become a whole day.
  const isHalfToShow = (day: LeaveDay) => day.time_type !== 0 && (policy.required_time || isWholeDayFree(day))
  if (!allowsHalves && !days.some(isHalfToShow)) return null
  return days.map((day) => ({ day, parts: PARTS.filter((part) => canBe(day, part)) }))
}
