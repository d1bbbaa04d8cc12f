/*
 * Checks how a leave gets its days, from the taps on a calendar to what is left of them later.
 * Most tests build a policy and the facts of a year, make a calendar of both, and give it to
 * `chooseDays` or `heldDays`. The results are written as short text such as "7 PM, 8", so that a
 * row of a table shows input and outcome side by side. The same policy must go to the calendar and
 * to the function, since both go by how it counts days.
 */
import { type DayPart, leaveDay } from '../LeaveDay'
import { type LeavePolicy, leavePolicy } from '../LeavePolicy'
import { leaveCalendar, workdaysAndHolidays } from './leaveCalendar'
import { chooseDays, heldDays } from './leaveDays'
import { nextRange } from './nextRange'

/**
 * Starts with Monday because `weekWith` takes the first five as working days and index 5 as
 * Saturday. The calendar itself finds a weekday by its name.
 */
const WEEK = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday']

/** How much of Saturday is worked varies; Sunday is off. */
const weekWith = (saturday: 0 | 1) =>
  WEEK.map((name, index) => ({
    name,
    details: ([1, 2] as const).map((day_type) => ({
      type: index < 5 || (index === 5 && saturday && day_type === 1) ? 1 : 2,
      day_type,
    })),
  }))

/**
 * The facts pass through the reader for the server's answer. `rest` comes last, so that it can
 * replace the week.
 */
const year = (rest: object = {}) => workdaysAndHolidays({ workdays_detailed: weekWith(0), ...rest })
const holiday = (date: string) => ({ holidays: [{ date, name: 'Holiday' }] })
/**
 * The calendar compares with `===`, so a row with '0' or with a time behind the date holds only if
 * the reader makes a number and a plain date of them.
 */
const used = (...days: [date: string, time_type: DayPart | '0'][]) => ({
  utilised: days.map(([taken_date, time_type]) => ({ taken_date, time_type })),
})
const halfSaturdays = { workdays_detailed: weekWith(1) }

/**
 * Without `count_day_as` 1 weekends and holidays count as well. The next policy counts what is
 * worked, and credit what isn't.
 */
const policy = leavePolicy({})
const workingDays = leavePolicy({ count_day_as: 1 })
const credit = leavePolicy({ is_replacement_policy: 1 })
const inARow = (consecutive_days: number, rest = workingDays) => leavePolicy({ ...rest, consecutive_days })

const dateOf = (day: number) => `2023-03-${String(day).padStart(2, '0')}`
/**
 * The part serves as an index: 0 adds nothing, 1 " AM" and 2 " PM". `Number` drops the padding, so
 * "04" is written as 4.
 */
const write = ({ date, time_type }: { date: string; time_type: DayPart }) =>
  Number(date.slice(8)) + ['', ' AM', ' PM'][time_type]!

// In March 2023 Monday is the 6th.
test.each<[string, LeavePolicy, object, [number, number], string]>([
  ['skips a weekend and a holiday', workingDays, holiday('2023-03-06'), [2, 7], '2, 3, 7'],
  ['has nothing left of a weekend', workingDays, {}, [4, 5], ''],
  ['counts weekends and holidays where every day counts', policy, holiday('2023-03-06'), [4, 6], '4, 5, 6'],
  ['makes good a taken day where every day counts', policy, used(['2023-03-08', '0']), [6, 10], '6, 7, 9, 10, 11'],
  ['skips a taken day where only working days count', workingDays, used(['2023-03-08', 0]), [7, 9], '7, 9'],
  ['is left the other half', workingDays, used(['2023-03-07 00:00:00', 1]), [7, 8], '7 PM, 8'],
  ['is left the other half where every day counts', policy, used(['2023-03-07', 2]), [7, 7], '7 AM'],
  ['is left nothing of two halves', workingDays, used(['2023-03-07', 1], ['2023-03-07', 2]), [7, 8], '8'],
  ['takes the worked half of a Saturday', workingDays, halfSaturdays, [3, 6], '3, 4 AM, 6'],
  ['takes all of Saturday where every day counts', policy, halfSaturdays, [4, 5], '4, 5'],
  ['is left the half that nobody works', policy, { ...halfSaturdays, ...used(['2023-03-04', 1]) }, [4, 4], '4 PM'],
  ['can take it only once', workingDays, { ...halfSaturdays, ...used(['2023-03-04', 1]) }, [3, 6], '3, 6'],
  ['asks credit for days off and holidays alone', credit, holiday('2023-03-06'), [3, 7], '4, 5, 6'],
  ['asks credit for the free half of a Saturday', credit, halfSaturdays, [3, 4], '4 PM'],
  ['asks credit for the other half of a day off', credit, used(['2023-03-04', 1]), [4, 4], '4 PM'],
  ['asks credit for a day only once, and for none in its place', credit, used(['2023-03-04', 0]), [4, 4], ''],
  ['runs on over a weekend', inARow(3), {}, [3, 3], '3, 6, 7'],
  ['runs on over a holiday', inARow(3), holiday('2023-03-06'), [3, 3], '3, 7, 8'],
  ['runs through where every day counts', inARow(4, policy), {}, [3, 3], '3, 4, 5, 6'],
])('leave %s', (_, chosen, facts, [from, to], expected) => {
  const range = { start: dateOf(from), end: dateOf(to) }
  // Nothing was entered before, so every day comes from the calendar. From 6 to 10 are five dates;
  // with the 8th taken, the fifth free one is the 11th, and the leave ends there.
  const days = chooseDays(chosen, range, [], leaveCalendar(chosen, { 2023: year(facts) }))
  expect(days.map(write).join(', ')).toBe(expected)
})

const readDays = (written: string) =>
  written.split(' ').map((day) => {
    // `parseInt` stops at the letters, where `Number` would give NaN for "7am". Without a suffix
    // no part is found, and the day is a whole one.
    return leaveDay({ date: dateOf(parseInt(day, 10)), time_type: { am: 1, pm: 2 }[day.slice(-2)] ?? 0 })
  })

// What was entered is written as "7 8am".
test.each<[string, LeavePolicy, object, string, string, string]>([
  ['stay', policy, {}, '7 8am 9', '7, 8 AM, 9', ''],
  ['are never moved', policy, used(['2023-03-07', 0], ['2023-03-08', 0]), '7 8 9', '9', '7, 8'],
  ['are never swapped for the other half', workingDays, used(['2023-03-07', 1]), '7am 8', '8', '7 AM'],
  ['lose the half that is taken', workingDays, used(['2023-03-07', 1]), '7 8', '7 PM, 8', '7 AM'],
  ['lose a new holiday', workingDays, holiday('2023-03-07'), '6 7', '6', '7'],
  ['take in a day between that was a holiday', workingDays, {}, '7 9pm', '7, 8, 9 PM', ''],
  ['take in what is free of a day between', workingDays, used(['2023-03-08', 1]), '7 9', '7, 8 PM, 9', ''],
  ['go on for a new holiday where they are so many', inARow(3), holiday('2023-03-07'), '6 7 8', '6, 8, 9', '7'],
  ['end earlier where they are so many', inARow(3), {}, '6 8 9', '6, 7, 8', ''],
  ['never go on for what is taken', inARow(3), used(['2023-03-06', 0], ['2023-03-07', 0]), '6 7 8', '8', '6, 7'],
])('days that were entered %s', (_, chosen, facts, entered, left, lost) => {
  // For three days in a row, "6 8 9" ends with the third free day, the 8th: the 7th is filled in,
  // and the 9th falls outside the range without being listed as gone. Once an entered day is fully
  // taken, the end stays where it was.
  const held = heldDays(chosen, readDays(entered), leaveCalendar(chosen, { 2023: year(facts) }))
  expect([held.days, held.gone].map((part) => part.map(write).join(', '))).toEqual([left, lost])
})

test('a day that is chosen again keeps its part and its times, unless only the other half is left', () => {
  const [first, second] = readDays('7am 9am')
  const entered = [{ ...first!, start_time: '09:00', end_time: '12:00' }, second!]
  // Only the afternoon of the 9th is free now, so the entered morning is dropped first. The 9th
  // then counts as a new day and comes back as "9 PM".
  const calendar = leaveCalendar(workingDays, { 2023: year(used(['2023-03-09', 1])) })
  const days = chooseDays(workingDays, { start: dateOf(6), end: dateOf(9) }, entered, calendar)
  expect(days.map(write).join(', ')).toBe('6, 7 AM, 8, 9 PM')
  // The text above shows no times, so the whole day is compared.
  expect(days[1]).toEqual(entered[0])
})

test('a missed day is made good as the server has noticed it', () => {
  const calendar = leaveCalendar(workingDays, { 2023: year(halfSaturdays) })
  const missed = [leaveDay({ date: '2023-03-04' }), leaveDay({ date: '2023-03-05' })]
  // Only the morning of that Saturday is worked. Without the last argument the day would be cut to
  // it and the afternoon listed as gone; as a missed whole day it stays whole. Of Sunday nothing
  // counts, so it goes.
  expect(heldDays(workingDays, missed, calendar, true)).toEqual({ days: missed.slice(0, 1), gone: missed.slice(1) })
})

test('a missed half that was asked for is gone, though the other half is free', () => {
  const calendar = leaveCalendar(workingDays, { 2023: year(used(['2023-03-07', 1])) })
  const missed = readDays('7am')
  // Being missed protects whole days alone. A half must still match the half that is free, here 2
  // against the entered 1.
  expect(heldDays(workingDays, missed, calendar, true)).toEqual({ days: [], gone: missed })
})

test('leave over New Year knows the holidays of both years', () => {
  // Each date is looked up in its own year. Without an entry for 2024 its 1st of January would be
  // free and count as leave.
  const calendar = leaveCalendar(workingDays, { 2023: year(), 2024: year(holiday('2024-01-01')) })
  const days = chooseDays(workingDays, { start: '2023-12-29', end: '2024-01-02' }, [], calendar)
  expect(days.map(({ date }) => date)).toEqual(['2023-12-29', '2024-01-02'])
})

test('a run ends when no day will ever count', () => {
  // The halves are listed as not worked. With an empty list the weekday would be unknown, and
  // unknown days count.
  const neverWorks = WEEK.map((name) => ({
    name,
    details: [
      { type: 2, day_type: 1 as const },
      { type: 2, day_type: 2 as const },
    ],
  }))
  // The search covers 368 days after the start and so reaches January 2024. That year needs its
  // facts, too, or its first days would be free and end the run.
  const calendar = leaveCalendar(inARow(2), {
    2023: year({ workdays_detailed: neverWorks }),
    2024: year({ workdays_detailed: neverWorks }),
  })
  // No last day is found, and that gives an empty list instead of a shorter leave.
  expect(chooseDays(inARow(2), { start: '2023-01-02', end: '2023-01-02' }, [], calendar)).toEqual([])
})

// Each row has the range before the tap, the tapped day and the range after it. With 05 to 08
// chosen, a tap on 08 changes nothing, while one on 05 leaves that day alone.
test.each([
  ['the first day', ['', ''], '05', ['05', '05']],
  ['a later day', ['05', '05'], '08', ['05', '08']],
  ['an earlier day', ['05', '05'], '02', ['02', '02']],
  ['the same day', ['05', '05'], '05', ['05', '05']],
  ['the end of a range', ['05', '08'], '08', ['05', '08']],
  ['another day than the end', ['05', '08'], '05', ['05', '05']],
])('a tap on %s', (_, [start, end], day, [newStart, newEnd]) => {
  expect(nextRange({ start: start!, end: end! }, day)).toEqual({ start: newStart, end: newEnd })
})
