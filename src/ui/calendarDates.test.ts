/*
 * Checks that dates are written in the application's language only where asked, and that the
 * reader and the formatter agree on which texts are dates.
 */
import dayjs from 'dayjs'

import { day } from '../api/readers'
import { Translator } from '../texts/translator'
import { weekdayOf, writeInWords } from './calendarDates'
import { convertApiDateTime } from './convertApiDateTime'

// The locale is shared state, which would otherwise carry over into the next test.
afterEach(() => {
  Translator.locale = 'en'
})

it('writes a date in the language of the application, and leaves all others as they are', () => {
  const names = (locale: string) => {
    Translator.locale = locale
    // The last entry asks dayjs directly: it would turn into "1 Mac" if the global locale had been
    // changed.
    return [writeInWords('2024-03-01', 'dddd D MMMM'), weekdayOf('2024-03-01'), dayjs('2024-03-01').format('D MMM')]
  }
  expect(names('ms-MY')).toEqual(['Jumaat 1 Mac', 'Jum', '1 Mar'])
  expect(names('en-MY')).toEqual(['Friday 1 March', 'Fri', '1 Mar'])
  expect(writeInWords('', 'dddd D MMMM')).toBe('')
})

it.each([
  ['2026-12-19 09:00:00', '2026-12-19', '19 Dec 2026 09:00'],
  ['19 Dec 2026', '2026-12-19', '19 Dec 2026 00:00'],
  ['19 Dec 2026 09:00', '2026-12-19', '19 Dec 2026 09:00'],
  // Some browsers take it for the first of May.
  ['Item 5', '', ''],
  ['', '', ''],
])('%j is the date %j, and shows as %j', (written, date, shown) => {
  expect([day(written), convertApiDateTime(written, 'D MMM YYYY HH:mm')]).toEqual([date, shown])
})
