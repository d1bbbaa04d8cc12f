import { textFrom } from '../../api/replyShapes'
import { read, write } from '../../ui/wheelValue'

/** Both as "2024-03-01 08:30". */
export interface DateTimeRange {
  start: string
  end: string
}

export function rangeFrom(value: unknown): DateTimeRange {
  const { start, end } = Object(value)
  return { start: textFrom(start), end: textFrom(end) }
}

export const minuteAfter = (time: string): string =>
  write('datetime', new Date(read('datetime', time).getTime() + 60_000))

/** The range with another start, which takes the end along where that would come before it. */
export const startingAt = (start: string, end: string): DateTimeRange => ({
  start,
  end: end < start ? minuteAfter(start) : end,
})
