import dayjs from 'dayjs'

import { t } from '../texts/translator'
import { writeInWords } from './calendarDates'
import { timeOf } from './timeOf'

export type WheelMode = 'date' | 'time' | 'datetime'

/** How the value of a wheel is written. Texts of one form sort by time, so they can be compared as they are. */
const forms: Record<WheelMode, string> = { date: 'YYYY-MM-DD', time: 'HH:mm', datetime: 'YYYY-MM-DD HH:mm' }

export const write = (mode: WheelMode, time: Date): string => dayjs(time).format(forms[mode])

/** A time of day gets a day, whichever. */
const withDay = (mode: WheelMode, value: string): string => (mode === 'time' ? `2000-01-01 ${value}` : value)

/**
 * A day counts as its noon: for times long past, a phone's calendar and its engine may be half an hour apart, and would
 * disagree about the day at midnight.
 */
export function read(mode: WheelMode, value: string): Date {
  const time = timeOf(withDay(mode, value))
  return (mode === 'date' ? time.hour(12) : time).toDate()
}

const wordForms: Record<WheelMode, string> = { date: 'D MMM YYYY', time: 'HH:mm', datetime: 'D MMM YYYY HH:mm' }

export const inWords = (mode: WheelMode, value: string): string => writeInWords(withDay(mode, value), wordForms[mode])

export interface Bounds {
  min?: string
  max?: string
}

/** The first that can be chosen. No date is earlier than 1900: the year of one that seems to be was typed by halves. */
export const earliest = (mode: WheelMode, { min }: Bounds): string => min ?? (mode === 'time' ? '00:00' : '1900-01-01')

/** Why a value can't be chosen, if it can't. */
export function refusalOf(mode: WheelMode, value: string, bounds: Bounds): string | undefined {
  const min = earliest(mode, bounds)
  const { max } = bounds
  // A browser has no value for 31 February, and takes years of five digits.
  if (value.length !== forms[mode].length) return t('common.invalid_date')
  if (value < min) return t('common.date_too_early', { date: inWords(mode, min) })
  if (max && value > max) return t('common.date_too_late', { date: inWords(mode, max) })
}

const keepWithin = (value: string, { min, max }: Bounds): string =>
  min && value < min ? min : max && value > max ? max : value

/** Where a wheel opens: at the given value, else at the earliest that can be chosen, else now; never out of bounds. */
export function openingValue(mode: WheelMode, value: string | null | undefined, bounds: Bounds, now: Date): string {
  const start = [value, bounds.min]
    .map((text) => text && read(mode, text))
    .find((time) => time && !isNaN(time.getTime()))
  return keepWithin(write(mode, start || now), bounds)
}
