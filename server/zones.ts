import dayjs, { type Dayjs } from 'dayjs'
import timezone from 'dayjs/plugin/timezone'

import './clock'
import { type Call, refuse, text } from './routes'

dayjs.extend(timezone)

const MALAYSIA = 'Asia/Kuala_Lumpur'

/** The time zone that a call names, in which the times of its question and answer are written. */
export function zoneOf({ query, body }: Pick<Call, 'query' | 'body'>): string {
  // A "+" of the name arrives as a blank.
  const zone = (query.get('curr_timezone') ?? text(body.curr_timezone)).replaceAll(' ', '+') || MALAYSIA
  try {
    new Intl.DateTimeFormat('en', { timeZone: zone })
  } catch {
    throw refuse('This time zone does not exist.')
  }
  return zone
}

/** A moment, in milliseconds as everywhere in time tracking, by the clocks of a zone. */
export const inZone = (moment: number, zone: string): Dayjs => dayjs(moment).tz(zone)

const dayIn = (moment: number, zone: string) => inZone(moment, zone).format('YYYY-MM-DD')
const timeIn = (moment: number, zone: string) => inZone(moment, zone).format('HH:mm:ss')

/** Such as `{ date: '2026-12-31', time: '08:00:00' }`. */
export const dayAndTime = (moment: number, zone: string) => ({ date: dayIn(moment, zone), time: timeIn(moment, zone) })

/** The moment that "2026-12-31 08:00:00" means in a zone; nothing when there is no such time. */
export function readMoment(written: string, zone: string): number | undefined {
  const isTime = dayjs(written, 'YYYY-MM-DD HH:mm:ss', true).isValid()
  return isTime ? dayjs.tz(written, zone).valueOf() : undefined
}
