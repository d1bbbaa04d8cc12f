import { moment, record, type ValueOf } from '../../api/readers'
import { read, write } from '../../ui/wheelValue'

/** Both as "2024-03-01 08:30". */
export const dateTimeRange = record({ start: moment, end: moment })
export type DateTimeRange = ValueOf<typeof dateTimeRange>

export const minuteAfter = (time: string): string =>
  write('datetime', new Date(read('datetime', time).getTime() + 60_000))

/** The range with another start, which takes the end along where that would come before it. */
export const startingAt = (start: string, end: string): DateTimeRange => ({
  start,
  end: end < start ? minuteAfter(start) : end,
})
