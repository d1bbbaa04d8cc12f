import { day, list, maybe, record, text, type ValueOf } from '../../api/readers'
import { datesBetween } from '../../ui/calendarDates'
import { absence, type CalendarEntry, leaveEntry } from './CalendarEntry'

/** An event of the company, or a colleague's leave, as the server lists it under each month that it touches. */
export const calendarEvent = record({
  type_name: text,
  title: text,
  /** First and last day. */
  start: day,
  end: day,
  /** Only a leave has them. */
  event_details: maybe(absence),
})
export type CalendarEvent = ValueOf<typeof calendarEvent>

export const calendarMonth = record({ dates: list(calendarEvent) })

function toEntry({ type_name, title, start, end, event_details }: CalendarEvent): CalendarEntry {
  if (event_details) return leaveEntry(title, event_details)
  return { title, kind: type_name, days: datesBetween(start, end).map((date) => ({ date })) }
}

/** A morning and an afternoon that somebody takes separately are two events. */
const keyOf = ({ type_name, title, start, end, event_details }: CalendarEvent) =>
  [type_name, title, start, end, event_details?.details[0]?.time_type].join('-')

/** What the calendar shows of the events of several months. One that several of them list is shown once. */
export function companyEntries(events: CalendarEvent[]): CalendarEntry[] {
  const found = new Map<string, CalendarEvent>()
  for (const event of events) if (!found.has(keyOf(event))) found.set(keyOf(event), event)
  return [...found.values()].map(toEntry)
}
