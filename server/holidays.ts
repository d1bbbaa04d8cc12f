/*
 * Finds the holidays by walking through the days from 1 January of last year to 31 December of
 * next year and asking three calendars for month and day. The list is in order of date, and a day
 * that two calendars mark appears twice.
 */
import dayjs from 'dayjs'

import { now } from './clock'

export interface Holiday {
  /** "YYYY-MM-DD" */
  date: string
  name: string
}

/** Month and day by the calendar that each holiday follows. */
const HOLIDAYS = {
  gregory: {
    '1/1': "New Year's Day",
    '2/1': 'Federal Territory Day',
    '5/1': 'Labour Day',
    '8/31': 'National Day',
    '9/16': 'Malaysia Day',
    '12/25': 'Christmas Day',
  },
  chinese: {
    '1/1': 'Chinese New Year',
    '1/2': 'Second day of Chinese New Year',
    '4/15': 'Wesak Day',
    '9/29': 'Deepavali',
  },
  'islamic-umalqura': {
    '1/1': 'Awal Muharram',
    '3/12': 'Maulidur Rasul',
    '10/1': 'Hari Raya Aidilfitri',
    '10/2': 'Second day of Hari Raya Aidilfitri',
    '12/10': 'Hari Raya Haji',
  },
}

/**
 * UTC fits new Date("YYYY-MM-DD"), which means midnight UTC; a local zone west of it would show
 * the day before.
 */
const calendars = Object.entries(HOLIDAYS).map(([name, holidays]) => ({
  names: new Map(Object.entries(holidays)),
  format: new Intl.DateTimeFormat(`en-u-ca-${name}`, { month: 'numeric', day: 'numeric', timeZone: 'UTC' }),
}))

/** Those of the years that the application's calendars reach. */
export function createHolidays(): Holiday[] {
  const holidays: Holiday[] = []
  const end = now().add(1, 'year').endOf('year').format('YYYY-MM-DD')
  let day = dayjs(`${now().year() - 1}-01-01`)
  // Compares the date handled last, so the final day is included: after 30 December the loop runs
  // once more.
  for (let date = ''; date < end; day = day.add(1, 'day')) {
    date = day.format('YYYY-MM-DD')
    for (const { names, format } of calendars) {
      // Some calendars add the era: "10/1 AH".
      const name = names.get(format.format(new Date(date)).split(' ')[0] ?? '')
      if (name) holidays.push({ date, name })
    }
  }
  return holidays
}
