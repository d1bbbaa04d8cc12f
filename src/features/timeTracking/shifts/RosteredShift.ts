import type { Dayjs } from 'dayjs'

import { day, id, record, text, type ValueOf } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { endOfShift, momentOf, writeTime } from '../times'

/** A stretch of work that the rostering has given to the user. */
export const rosteredShift = record({
  id,
  team_id: id,
  team_name: text,
  /** The day on which it starts. */
  date: day,
  /** "09:00:00 AM" */
  start_time: text,
  end_date: day,
  end_time: text,
})
export type RosteredShift = ValueOf<typeof rosteredShift>

const startOf = ({ date, start_time }: RosteredShift) => momentOf(date, start_time)
const endOf = (shift: RosteredShift) => endOfShift(startOf(shift), shift.date, shift.end_date, shift.end_time)

/** "9:00AM - 6:00PM" */
export const timeRange = (shift: RosteredShift): string =>
  `${writeTime(startOf(shift), 'h:mmA')} - ${writeTime(endOf(shift), 'h:mmA')}`

/** The day on which it ends; empty where that isn't known. */
export const lastDayOf = (shift: RosteredShift): string => shift.end_date || writeTime(endOf(shift), 'YYYY-MM-DD')

export const isPast = (shift: RosteredShift, now: Dayjs): boolean => now.isAfter(endOf(shift))

/** "45 Mins", "1 Hr 0 Mins", "2 Hrs 1 Min"; "0 Mins" where a time is missing. */
export function lengthOf(shift: RosteredShift): string {
  const minutes = endOf(shift).diff(startOf(shift), 'minute') || 0
  const hours = Math.floor(minutes / 60)
  if (hours === 0) return `${minutes} Mins`
  const rest = minutes % 60
  return `${hours} ${t('timetracking.hour', { count: hours })} ${rest} ${t('timetracking.minute', { count: rest })}`
}
