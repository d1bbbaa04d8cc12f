import dayjs from 'dayjs'

/** The calendars show last year, this one and the next. */
export function calendarRange(): { earliest: string; latest: string } {
  const year = dayjs().year()
  return { earliest: `${year - 1}-01-01`, latest: `${year + 1}-12-31` }
}
