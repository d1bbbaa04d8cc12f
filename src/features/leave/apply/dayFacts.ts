import dayjs from 'dayjs'

import { yearOf } from '../../../ui/calendarDates'
import type { LeavePolicy } from '../LeavePolicy'
import type { TimeType } from './LeaveApplication'

interface UsedDay {
  /** "2024-03-01", perhaps with a time. */
  taken_date: string
  time_type: TimeType
}

/** What the server says of a year: holidays, working days, and what of them somebody has already taken or asked for. */
export interface WorkdaysAndHolidays {
  holidays?: { date: string; name?: string }[]
  utilised?: UsedDay[]
  workdays_detailed?: {
    /** "Monday" */
    name: string
    /** Its halves: `type` 1 is worked, `day_type` 1 the morning, 2 the afternoon. */
    details: { type: number; day_type: 1 | 2 }[]
  }[]
}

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
export function dayFacts(years: Years, { is_replacement_policy }: LeavePolicy): DayFacts {
  const isReplacement = is_replacement_policy === 1

  function weeklyMark({ workdays_detailed = [] }: WorkdaysAndHolidays, date: string): LeaveDayMark {
    const halves = workdays_detailed.find(({ name }) => name === WEEKDAYS[dayjs(date).day()])?.details ?? []
    const worked = halves.filter(({ type }) => type === 1)
    if (halves.length === 0) return {}
    if (worked.length === 0) return isReplacement ? {} : { isOffRestDay: true }
    if (worked.length === halves.length) return isReplacement ? { isWorkDay: true } : {}
    // Leave is asked for the half that is worked, credit for the one that isn't.
    return { time_type: halves.find(({ type }) => (type === 1) !== isReplacement)?.day_type }
  }

  return (date) => {
    const year = years[yearOf(date)] ?? {}
    const holiday = year.holidays?.find((one) => one.date.startsWith(date))
    const mark = holiday ? { name: holiday.name, isHoliday: true } : weeklyMark(year, date)
    const taken = (year.utilised ?? []).filter(({ taken_date }) => taken_date.startsWith(date))
    if (taken.length === 0) return mark
    const isTaken = (half: TimeType) => taken.some(({ time_type }) => time_type === 0 || time_type === half)
    const free = (mark.time_type ? [mark.time_type] : HALVES).find((half) => !isTaken(half))
    return free ? { ...mark, time_type: free } : { ...mark, isAppliedDay: true }
  }
}
