import dayjs from 'dayjs'

import type { TimeType } from './LeaveApplication'
import type { LeavePolicy } from './LeavePolicy'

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

/** What an application has to know of a day. The server gets these fields back with the day. */
export interface LeaveDayMark {
  /** The holiday's. */
  name?: string
  isHoliday?: boolean
  /** Nothing is worked. */
  isOffRestDay?: boolean
  /** All of it is worked, so nobody gets credit for it. */
  isWorkDay?: boolean
  /** Nothing of it is left to ask for. */
  isAppliedDay?: boolean
  /** The half that is special: already taken, or not worked. */
  time_type?: TimeType
}

export type DayFacts = (date: string) => LeaveDayMark

export type Years = Record<number, WorkdaysAndHolidays>

const WEEKDAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

export const yearOf = (date: string): number => Number(date.slice(0, 4))

/** Of a year that isn't known nothing is known of any day. */
export function dayFacts(years: Years, { is_replacement_policy }: LeavePolicy): DayFacts {
  const isReplacement = is_replacement_policy === 1

  function weeklyMark({ workdays_detailed = [] }: WorkdaysAndHolidays, date: string): LeaveDayMark {
    const halves = workdays_detailed.find(({ name }) => name === WEEKDAYS[dayjs(date).day()])?.details ?? []
    const off = halves.filter(({ type }) => type !== 1)
    if (off.length === 1) return { time_type: off[0]?.day_type }
    if (halves.length === 0) return {}
    if (off.length === 0) return isReplacement ? { isWorkDay: true } : {}
    return isReplacement ? {} : { isOffRestDay: true }
  }

  return (date) => {
    const year = years[yearOf(date)] ?? {}
    const holiday = year.holidays?.find((one) => one.date.startsWith(date))
    const mark = holiday ? { name: holiday.name, isHoliday: true } : weeklyMark(year, date)
    const used = (year.utilised ?? []).filter(({ taken_date }) => taken_date.startsWith(date))
    const [first] = used
    if (!first || mark.isWorkDay) return mark
    /** Of a day that is half worked only one half can be asked for. */
    const onlyHalf = mark.time_type && (isReplacement ? mark.time_type : otherHalf(mark.time_type))
    const isAppliedDay = used.length > 1 || first.time_type === 0 || first.time_type === onlyHalf
    return isAppliedDay ? { ...mark, time_type: 0, isAppliedDay } : { time_type: first.time_type, ...mark }
  }
}

export const otherHalf = (half: TimeType): TimeType => (half === 1 ? 2 : 1)
