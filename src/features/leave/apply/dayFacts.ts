import dayjs from 'dayjs'

import { day, list, number, oneOf, record, text, type ValueOf } from '../../../api/readers'
import { yearOf } from '../../../ui/calendarDates'
import { type TimeType, timeType } from '../EnteredDay'
import type { LeavePolicy } from '../LeavePolicy'

/** What the server says of a year: holidays, working days, and what of them somebody has already taken or asked for. */
export const workdaysAndHolidays = record({
  holidays: list(record({ date: day, name: text })),
  utilised: list(record({ taken_date: day, time_type: timeType })),
  workdays_detailed: list(
    record({
      /** "Monday" */
      name: text,
      /** Its halves: `type` 1 is worked, `day_type` 1 the morning, 2 the afternoon. */
      details: list(record({ type: number, day_type: oneOf(1, 2) })),
    }),
  ),
})
type WorkdaysAndHolidays = ValueOf<typeof workdaysAndHolidays>

/** What matters of a day to an application for leave. These fields are sent to the server with the day. */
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
  /** The only half that can be asked for. */
  time_type?: 1 | 2
}

export type DayFacts = (date: string) => LeaveDayMark

export type Years = Record<number, WorkdaysAndHolidays>

const HALVES = [1, 2] as const
const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

/** Reads the marks of a day from the years that have been loaded. A day of another year has none. */
export function dayFacts(years: Years, { is_replacement_policy: isReplacement }: LeavePolicy): DayFacts {
  function weeklyMark({ workdays_detailed }: WorkdaysAndHolidays, date: string): LeaveDayMark {
    const halves = workdays_detailed.find(({ name }) => name === WEEKDAYS[dayjs(date).day()])?.details ?? []
    const worked = halves.filter(({ type }) => type === 1)
    if (halves.length === 0) return {}
    if (worked.length === 0) return isReplacement ? {} : { isOffRestDay: true }
    if (worked.length === halves.length) return isReplacement ? { isWorkDay: true } : {}
    // Leave is asked for the half that is worked, credit for the one that isn't.
    return { time_type: halves.find(({ type }) => (type === 1) !== isReplacement)?.day_type }
  }

  return (date) => {
    const year = years[yearOf(date)]
    if (!year) return {}
    const holiday = year.holidays.find((one) => one.date === date)
    const mark = holiday ? { name: holiday.name, isHoliday: true } : weeklyMark(year, date)
    const taken = year.utilised.filter(({ taken_date }) => taken_date === date)
    if (taken.length === 0) return mark
    const isTaken = (half: TimeType) => taken.some(({ time_type }) => time_type === 0 || time_type === half)
    const free = (mark.time_type ? [mark.time_type] : HALVES).find((half) => !isTaken(half))
    return free ? { ...mark, time_type: free } : { ...mark, isAppliedDay: true }
  }
}
