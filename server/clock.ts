import dayjs, { type Dayjs } from 'dayjs'
import customParseFormat from 'dayjs/plugin/customParseFormat'
import utc from 'dayjs/plugin/utc'

dayjs.extend(utc)
dayjs.extend(customParseFormat)

/** The present at Malaysian time, whatever the computer's own zone. */
export const now = () => dayjs().utcOffset(8)

export const today = () => now().format('YYYY-MM-DD')

/** A moment as the application reads it: "2026-03-01 08:30:00". */
export const writeTime = (time: Dayjs) => time.format('YYYY-MM-DD HH:mm:ss')

/** Whether a text is a day that exists, as "YYYY-MM-DD". */
export const isDay = (text: string) => dayjs(text, 'YYYY-MM-DD', true).isValid()

/** The day "31/12/2026" as "2026-12-31"; nothing when there is no such day. */
export function readDay(text: string): string | undefined {
  const day = dayjs(text, 'DD/MM/YYYY', true)
  return day.isValid() ? day.format('YYYY-MM-DD') : undefined
}

/** "3 Mar 2026" */
export const writeDay = (day: string) => dayjs(day).format('D MMM YYYY')
