/*
 * Checks which entries a date shows once the events of several months have been merged and sorted
 * by date. Each case passes raw events through the reader, companyEntries and entriesByDate, and
 * compares short texts made of title, day count and part of the day.
 */
import { entriesByDate } from './CalendarEntry'
import { type CalendarEvent, calendarEvent, companyEntries } from './companyEvents'

/**
 * The reader runs here as it does on a reply. The cases look dates up without a time, so it has to
 * cut "2023-02-01 00:00:00" down to the date.
 */
const event = (type_name: string, title: string, start: string, end = start, event_details?: object) =>
  calendarEvent({
    type_name,
    title,
    start: `${start} 00:00:00`,
    end: `${end} 00:00:00`,
    event_details,
  })

const leave = (...days: [date: string, half: number][]) =>
  event('Leave', 'Aina', days[0]![0], days.at(-1)![0], {
    details: days.map(([date, time_type]) => ({ taken_date: `${date} 00:00:00`, time_type })),
    leave_type: { code: 'AL' },
    status: 0,
  })

/**
 * Covers 30 and 31 January and 1 and 2 February, so 1 February is day 3/4 and the count runs
 * across the end of a month.
 */
const stocktake = event('Event', 'Stocktake', '2023-01-30', '2023-02-02')
const morning = leave(['2023-02-03', 1])
/**
 * Differs from the morning only in the part of the day, which must be enough to keep both.
 */
const afternoon = leave(['2023-02-03', 2])
/**
 * A Friday and the Monday after it: start and end enclose the weekend, but its days must not show
 * the leave.
 */
const overWeekend = leave(['2023-02-03', 0], ['2023-02-06', 2])

/** "Title 3/4" for each entry of a date. */
function shownOn(date: string, events: CalendarEvent[]) {
  const entries = entriesByDate(companyEntries(events)).get(date) ?? []
  return entries.map(({ title, index, days }) => `${title} ${index + 1}/${days.length} ${days[index]?.timeType ?? ''}`)
}

it.each([
  ['an event that two months list, once', '2023-02-01', [stocktake, stocktake], ['Stocktake 3/4 ']],
  ['nothing after the last day', '2023-02-03', [stocktake], []],
  [
    'two events of a day in their order',
    '2023-02-01',
    [event('Holiday', 'Federal Territory Day', '2023-02-01'), stocktake],
    ['Federal Territory Day 1/1 ', 'Stocktake 3/4 '],
  ],
  ['only the days that a leave takes', '2023-02-04', [overWeekend], []],
  ['the half of the day', '2023-02-06', [overWeekend], ['Aina 2/2 2']],
  [
    'a morning and an afternoon that were asked for separately',
    '2023-02-03',
    [morning, afternoon, morning],
    ['Aina 1/1 1', 'Aina 1/1 2'],
  ],
])('the calendar shows %s', (_, date, events, shown) => {
  expect(shownOn(date, events)).toEqual(shown)
})
