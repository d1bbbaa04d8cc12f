import dayjs from 'dayjs'
import 'dayjs/locale/ms'

import { Translator } from '../texts/translator'
import { convertApiDateTime } from './convertApiDateTime'

// All dates here are texts such as "2024-03-01", which sort by time and can be compared as they are.
const DATE = 'YYYY-MM-DD'

export const yearOf = (date: string): number => Number(date.slice(0, 4))

export const todaysDate = (): string => dayjs().format(DATE)

export const addDays = (date: string, count: number): string => dayjs(date).add(count, 'day').format(DATE)

/** Every date from the first to the last. */
export function datesBetween(first: string, last: string): string[] {
  const dates = []
  for (let date = first; date && date <= last; date = addDays(date, 1)) dates.push(date)
  return dates
}

/** A date with the names of the application's language: "MMMM" gives "March" or "Mac". Empty when there is none. */
export const writeInWords = (date: string | null | undefined, format = 'DD MMM YYYY'): string =>
  // A region, as in "ms-MY", would change the language of all dates.
  convertApiDateTime(date, format, Translator.locale.split('-', 1)[0])

/** The short name of a date's weekday in the language of the application: "Mon". */
export const weekdayOf = (date: string): string => writeInWords(date, 'ddd')
