import dayjs from 'dayjs'

import { day, list, number, oneOf, record, text, type ValueOf } from '../../../api/readers'
import { yearOf } from '../../../ui/calendarDates'
import { type DayPart, dayPart } from '../LeaveDay'
import type { LeavePolicy } from '../LeavePolicy'

/** What the server says of a year: holidays, working days, and what of them somebody has already taken or asked for. */
export const workdaysAndHolidays = record({
  holidays: list(record({ date: day, name: text })),
  utilised: list(record({ taken_date: day, time_type: dayPart })),
  workdays_detailed: list(
    record({
      /** "Monday" */
      name: text,
      /** Its halves: `type` 1 is worked, `day_type` 1 the morning, 2 the afternoon. */
      details: list(record({ type: number, day_type: oneOf(1, 2) })),
    }),
  ),
})
export type Years = Record<number, ValueOf<typeof workdaysAndHolidays>>

/** What a date is to who asks for leave. These fields are sent to the server with the day. */
export interface LeaveDayMark {
  /** The name of the holiday. */
  name?: string
  isHoliday?: boolean
  /** Nothing is worked. */
  isOffRestDay?: boolean
  /** All of it is worked, so nobody gets credit for it. */
  isWorkDay?: boolean
  /** Nothing of it is left to ask for. */
  isAppliedDay?: boolean
  /** What can be asked for: all of it, or the only half that counts and is left. Missing where nothing can. */
  time_type?: DayPart
}

/**
 * Looks dates up in the years that have been loaded. Of another year nothing is known, not even its holidays, so all of it
 * can be asked for.
 */
export type LeaveCalendar = (date: string) => LeaveDayMark

const HALVES = [1, 2] as const
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

/** Whether weekends and holidays are days of the leave, too. */
export const countsEveryDay = (policy: LeavePolicy) => policy.count_day_as !== 1 && !policy.is_replacement_policy

export function leaveCalendar(policy: LeavePolicy, years: Years): LeaveCalendar {
  const { is_replacement_policy: isReplacement } = policy

  return (date) => {
    const year = years[yearOf(date)]
    if (!year) return { time_type: 0 }
    const holiday = year.holidays.find((one) => one.date === date)
    const week = year.workdays_detailed.find(({ name }) => name === WEEKDAYS[dayjs(date).day()])?.details ?? []
    const worked = holiday ? [] : week.filter(({ type }) => type === 1).map(({ day_type }) => day_type)
    const isKnown = holiday !== undefined || week.length > 0
    // Leave is asked for what is worked, credit for what isn't.
    const counting = HALVES.filter(
      (half) => countsEveryDay(policy) || !isKnown || worked.includes(half) !== isReplacement,
    )
    const taken = year.utilised.filter(({ taken_date }) => taken_date === date)
    const isTaken = (half: DayPart) => taken.some(({ time_type }) => time_type === 0 || time_type === half)
    const free = counting.filter((half) => !isTaken(half))
    return {
      ...(holiday && { name: holiday.name, isHoliday: true }),
      ...(isKnown && !holiday && worked.length === 0 && !isReplacement && { isOffRestDay: true }),
      ...(worked.length === HALVES.length && isReplacement && { isWorkDay: true }),
      ...((counting.length > 0 ? counting : HALVES).every(isTaken) && { isAppliedDay: true }),
      time_type: free.length === HALVES.length ? 0 : free[0],
    }
  }
}
