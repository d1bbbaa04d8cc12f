import { dateOf, datesBetween } from '../../ui/calendarDates'
import { type Absence, type CalendarEntry, leaveEntry } from './CalendarEntry'

/** An event of the company, or a colleague's leave, as the server lists it under each month that it touches. */
export interface CalendarEvent {
  type_name: string
  title: string
  /** First and last day: "2024-03-01", which a time may follow. */
  start: string
  end: string
  /** Only a leave has them. */
  event_details?: Absence | null
}

function toEntry({ type_name, title, start, end, event_details }: CalendarEvent): CalendarEntry {
  if (event_details) return leaveEntry(title, event_details)
  return { title, kind: type_name, days: datesBetween(dateOf(start), dateOf(end)).map((date) => ({ date })) }
}

/** A morning and an afternoon that somebody takes separately are two events. */
const keyOf = ({ type_name, title, start, end, event_details }: CalendarEvent) =>
  [type_name, title, dateOf(start), dateOf(end), event_details?.details[0]?.time_type].join('-')

/** What the calendar shows of the events of several months. One that several of them list is shown once. */
export function companyEntries(events: CalendarEvent[]): CalendarEntry[] {
  const found = new Map<string, CalendarEvent>()
  for (const event of events) if (!found.has(keyOf(event))) found.set(keyOf(event), event)
  return [...found.values()].map(toEntry)
}
