import type { Dayjs } from 'dayjs'

import type { Id } from '../../../api/byValue'
import { t } from '../../../texts/translator'
import { momentOf } from '../times'

/** A stretch of work that the rostering has given to the user. */
export interface RosteredShift {
  id: Id
  team_id: Id
  team_name: string
  /** The day on which it starts: "2024-03-01". */
  date: string
  /** "09:00:00 AM" */
  start_time: string
  end_date: string
  end_time: string
}

const startOf = ({ date, start_time }: RosteredShift) => momentOf(date, start_time)
/** A shift without a last day ends on its first. */
const endOf = ({ date, end_date, end_time }: RosteredShift) => momentOf(end_date || date, end_time)

/** "9:00AM - 6:00PM" */
export const timeRange = (shift: RosteredShift): string =>
  `${startOf(shift).format('h:mmA')} - ${endOf(shift).format('h:mmA')}`

export const isPast = (shift: RosteredShift, now: Dayjs): boolean => now.isAfter(endOf(shift))

/** "45 Mins", "1 Hr 0 Mins", "2 Hrs 1 Min" */
export function lengthOf(shift: RosteredShift): string {
  const minutes = endOf(shift).diff(startOf(shift), 'minute')
  const hours = Math.floor(minutes / 60)
  if (hours === 0) return `${minutes} Mins`
  const rest = minutes % 60
  return `${hours} ${t('timetracking.hour', { count: hours })} ${rest} ${t('timetracking.minute', { count: rest })}`
}
