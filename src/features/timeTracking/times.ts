import dayjs, { type Dayjs } from 'dayjs'

const DAY = 24 * 60 * 60

/** Seconds of a length such as "123:05:30", or since midnight of "17:05:30", "5:05:30 PM" or "05:05 PM". */
export function secondsOf(time: string): number {
  const [, hours, minutes, seconds = 0, half] = /^(\d+):(\d+)(?::(\d+))?\s*([ap]m)?/i.exec(time) ?? []
  const hour = half ? (Number(hours) % 12) + (half.toUpperCase() === 'PM' ? 12 : 0) : Number(hours)
  return hour * 3600 + Number(minutes) * 60 + Number(seconds)
}

/** The moment in the device's own time; invalid when the day or the time can't be read. */
export const momentOf = (day: string, time: string) => dayjs(day).startOf('day').second(secondsOf(time))

/** When a shift ends. Without a last day it ends on its first, unless that would be before its start. */
export function endOfShift(start: Dayjs, firstDay: string, lastDay: string, time: string): Dayjs {
  const end = momentOf(lastDay || firstDay, time)
  return !lastDay && end.isBefore(start) ? end.add(1, 'day') : end
}

/** The time of day as a screen writes it; empty where the moment is invalid. */
export const writeTime = (moment: Dayjs, format = 'h:mm A'): string => (moment.isValid() ? moment.format(format) : '')

/** From one time of day to the next, which may lie after midnight. */
export const secondsBetween = (start: string, end: string): number => (secondsOf(end) - secondsOf(start) + DAY) % DAY
