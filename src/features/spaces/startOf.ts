import dayjs from 'dayjs'
import timezone from 'dayjs/plugin/timezone'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)
dayjs.extend(timezone)

/** The moment of a time that is written in the given zone, in milliseconds; NaN when either can't be read. */
export function startOf(time: string, zone: string): number {
  try {
    return dayjs(time).isValid() ? dayjs.tz(time, zone).valueOf() : NaN
  } catch {
    return NaN
  }
}
