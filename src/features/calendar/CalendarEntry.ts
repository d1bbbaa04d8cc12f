import { day, list, number, record, text, type ValueOf } from '../../api/readers'

/** What takes place on one day or several: an event of the company, or somebody's leave. */
export interface CalendarEntry {
  title: string
  /** What kind of event or leave it is, as the server writes it: "Holiday", "AL". */
  kind: string
  /** In order. A leave says which part of a day it takes: 0 all of it, 1 the morning, 2 the afternoon. */
  days: { date: string; timeType?: number }[]
  /** Of a leave: whether it waits or is approved. */
  status?: number
}

/** An entry as one of its days shows it. */
export interface DayEntry extends CalendarEntry {
  /** Which of its days this is, from 0 on. */
  index: number
}

/** A leave as the server tells the calendars of it. */
export const absence = record({
  details: list(record({ taken_date: day, time_type: number })),
  leave_type: record({ code: text }),
  status: number,
})
type Absence = ValueOf<typeof absence>

export const leaveEntry = (title: string, { details, leave_type, status }: Absence): CalendarEntry => ({
  title,
  kind: leave_type.code,
  days: details.map(({ taken_date, time_type }) => ({ date: taken_date, timeType: time_type })),
  status,
})

/** What each date shows, in the order of the entries. */
export function entriesByDate(entries: CalendarEntry[]): Map<string, DayEntry[]> {
  const dates = new Map<string, DayEntry[]>()
  for (const entry of entries) {
    entry.days.forEach(({ date }, index) => dates.set(date, [...(dates.get(date) ?? []), { ...entry, index }]))
  }
  return dates
}
