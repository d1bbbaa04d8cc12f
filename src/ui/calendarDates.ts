import dayjs from 'dayjs'
import 'dayjs/locale/ms'

import { Translator } from '../texts/translator'

// All dates here are texts such as "2024-03-01", which sort by time and can be compared as they are.
const DATE = 'YYYY-MM-DD'

/** The date of a time that the server writes: "2024-03-01 00:00:00". */
export const dateOf = (time: string): string => time.slice(0, 10)

export const yearOf = (date: string): number => Number(date.slice(0, 4))

export const todaysDate = (): string => dayjs().format(DATE)

export const addDays = (date: string, count: number): string => dayjs(date).add(count, 'day').format(DATE)

/** Every date from the first to the last. */
export function datesBetween(first: string, last: string): string[] {
  const dates = []
  for (let date = first; date <= last; date = addDays(date, 1)) dates.push(date)
  return dates
}

/** A date with the names of the application's language: "MMMM" gives "March" or "Mac". Empty when there is none. */
export function writeInWords(date: string, format: string): string {
  // A region, as in "ms-MY", would change the language of all dates.
  const time = dayjs(date).locale(Translator.locale.split('-', 1)[0] ?? '')
  return time.isValid() ? time.format(format) : ''
}

/** The short name of a date's weekday in the language of the application: "Mon". */
export const weekdayOf = (date: string): string => Translator.t(`week.${dayjs(date).format('ddd').toLowerCase()}`)
