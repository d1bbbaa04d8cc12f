import dayjs from 'dayjs'

import type { Company } from '../company'
import { absenceRecord } from './leave/records'
import { type LeaveRequest, standingOf } from './leave/requests'
import type { Person } from '../people'
import { ok, refuse, type Routes } from '../routes'

interface CalendarEvent {
  /** The application has a colour for each of them. */
  type_name: 'Holiday' | 'Event' | 'First Day of Work' | 'Anniversary' | 'Birthday' | 'Leave'
  title: string
  /** "YYYY-MM-DD" */
  start: string
  end: string
  event_details?: ReturnType<typeof absenceRecord>
}

/** Takes place every month, so many days after its first, for so many days. */
const EVENTS: [title: string, after: number, days: number][] = [
  ['Stocktake', -2, 4],
  ['Town hall', 8, 1],
  ['Blood donation drive', 17, 2],
]

/** Whose leave somebody sees: of those who report to them, else of those who share their manager. */
export function teamOf({ people }: Company, person: Person): Person[] {
  const reports = people.filter(({ manager }) => manager === person)
  if (reports.length > 0) return reports
  return people.filter((other) => other !== person && other.manager && other.manager === person.manager)
}

/** Leave that was asked for, or taken, between two days. */
export const absencesOf = ({ leave }: Company, person: Person, start: string, end: string): LeaveRequest[] =>
  standingOf(leave, person).filter(({ days }) => days.some(({ date }) => start <= date && date <= end))

const onDay = (type_name: CalendarEvent['type_name'], title: string, start: string): CalendarEvent => ({
  type_name,
  title,
  start,
  end: start,
})

function eventsOf(month: dayjs.Dayjs): CalendarEvent[] {
  return EVENTS.flatMap(([title, after, days]) =>
    [month, month.add(1, 'month')].map((first) => {
      const start = first.add(after, 'days')
      const end = start.add(days - 1, 'days')
      return { type_name: 'Event', title, start: start.format('YYYY-MM-DD'), end: end.format('YYYY-MM-DD') }
    }),
  )
}

/** What a colleague celebrates in a year. */
function datesOf({ name, birthday, joined }: Person, year: number): CalendarEvent[] {
  const inYear = (date: string) => `${year}${date.slice(4)}`
  const years = year - dayjs(joined).year()
  return [
    onDay('Birthday', name, inYear(birthday)),
    ...(years === 0 ? [onDay('First Day of Work', name, joined)] : []),
    ...(years > 0
      ? [onDay('Anniversary', `${name} (${years} ${years === 1 ? 'year' : 'years'})`, inYear(joined))]
      : []),
  ]
}

export const calendar: Routes = {
  'GET v1/calendar/team-calendar': ({ company, person, query }) => {
    const year = Number(query.get('year'))
    const month = Number(query.get('month'))
    if (!(year > 0 && month >= 1 && month <= 12)) return refuse('Please choose a month.')
    const first = dayjs(new Date(year, month - 1))
    const start = first.format('YYYY-MM-DD')
    const end = first.endOf('month').format('YYYY-MM-DD')

    const colleagues = company.people.filter(({ employer }) => employer === person.employer)
    const away = [person, ...teamOf(company, person)].flatMap((one) => absencesOf(company, one, start, end))
    const events: CalendarEvent[] = [
      ...company.leave.holidays.map(({ date, name }) => onDay('Holiday', name, date)),
      ...eventsOf(first),
      ...colleagues.flatMap((one) => datesOf(one, year)),
      ...away.map((request) => ({
        type_name: 'Leave' as const,
        title: request.person.name,
        start: request.days[0]?.date ?? '',
        end: request.days.at(-1)?.date ?? '',
        event_details: absenceRecord(request),
      })),
    ]
    const dates = events.filter((event) => event.start <= end && start <= event.end)
    return ok({
      dates: dates.map((event) => ({ ...event, start: `${event.start} 00:00:00`, end: `${event.end} 00:00:00` })),
    })
  },
}
