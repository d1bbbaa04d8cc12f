import dayjs from 'dayjs'

import { timeOf } from './timeOf'

export type WheelMode = 'date' | 'time' | 'datetime'

/** How the value of a wheel is written. Texts of one form sort by time, so they can be compared as they are. */
const forms: Record<WheelMode, string> = { date: 'YYYY-MM-DD', time: 'HH:mm', datetime: 'YYYY-MM-DD HH:mm' }

export const write = (mode: WheelMode, time: Date): string => dayjs(time).format(forms[mode])

/** A time of day gets a day, whichever. */
export const withDay = (mode: WheelMode, value: string): string => (mode === 'time' ? `2000-01-01 ${value}` : value)

/**
 * A day counts as its noon: for times long past, a phone's calendar and its engine may be half an hour apart, and would
 * disagree about the day at midnight.
 */
export function read(mode: WheelMode, value: string): Date {
  const time = timeOf(withDay(mode, value))
  return (mode === 'date' ? time.hour(12) : time).toDate()
}

export interface Bounds {
  min?: string
  max?: string
}

export const keepWithin = (value: string, { min, max }: Bounds): string =>
  min && value < min ? min : max && value > max ? max : value

/** Where a wheel opens: at the given value, else at the earliest that can be chosen, else now; never out of bounds. */
export function openingValue(mode: WheelMode, value: string | null | undefined, bounds: Bounds, now: Date): string {
  const start = [value, bounds.min]
    .map((text) => text && read(mode, text))
    .find((time) => time && !isNaN(time.getTime()))
  return keepWithin(write(mode, start || now), bounds)
}
