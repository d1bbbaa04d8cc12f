/*
 * Checks which days a selection takes and whether it may be asked for. Facts about a year, shaped
 * like the server's answer, go through workdaysAndHolidays and dayFacts into selectedDays, which
 * walks the dates one by one and keeps those that count under the policy. The taps that make a
 * range, the checks of a selection and the warning for an emergency are tested apart from that,
 * with days written by hand.
 */
import type { TimeType } from '../EnteredDay'
import { type LeavePolicy, leavePolicy } from '../LeavePolicy'
import { checkSelection, isEmergency } from './checkSelection'
import { dayFacts, workdaysAndHolidays } from './dayFacts'
import { nextRange } from './nextRange'
import { selectedDays } from './pickDays'

/**
 * The order matters: weekWith tells working days by their position, 0 to 4 for Monday to Friday
 * and 5 for Saturday. Type 1 is worked and 2 is off, for each half of the day; with weekWith(1)
 * just the morning of Saturday is worked.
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
 * What is passed in replaces the default week, in which Saturday is off, so halfSaturdays can be
 * given like a holiday or a used day.
 */
const year = (rest: object = {}) => workdaysAndHolidays({ workdays_detailed: weekWith(0), ...rest })
const holiday = (date: string) => ({ holidays: [{ date, name: 'Holiday' }] })
/**
 * Takes the part of the day as a number or as "0", and the date with or without a time, since both
 * forms have to be read alike.
 */
const used = (...days: [date: string, time_type: TimeType | '0'][]) => ({
  utilised: days.map(([taken_date, time_type]) => ({ taken_date, time_type })),
})
const halfSaturdays = { workdays_detailed: weekWith(1) }

/**
 * These three differ in what they do with a day that doesn't count. The first also takes weekends
 * and holidays, and adds a day at the end for one that is already taken. The second skips all of
 * them and keeps its end. Credit wants just the days that aren't worked, and doesn't add any
 * either.
 */
const policy = leavePolicy({})
const workingDays = leavePolicy({ count_day_as: 1 })
const credit = leavePolicy({ is_replacement_policy: 1 })
/**
 * With consecutive_days set, selectedDays no longer looks at the end of the range, so the rows for
 * runs may give the same day twice.
 */
const inARow = (consecutive_days: number, rest = workingDays) => leavePolicy({ ...rest, consecutive_days })

// In March 2023 Monday is the 6th. A part of a day that is fixed is written as "4 AM!".
test.each<[string, LeavePolicy, object, [number, number], string]>([
  ['skips a weekend and a holiday', workingDays, holiday('2023-03-06'), [2, 7], '2, 3, 7'],
  ['has nothing left of a weekend', workingDays, {}, [4, 5], ''],
  ['counts weekends and holidays where every day counts', policy, holiday('2023-03-06'), [4, 6], '4, 5, 6'],
  ['makes good a taken day where every day counts', policy, used(['2023-03-08', '0']), [6, 10], '6, 7, 9, 10, 11'],
  ['skips a taken day where only working days count', workingDays, used(['2023-03-08', 0]), [7, 9], '7, 9'],
  ['is left the other half', workingDays, used(['2023-03-07 00:00:00', 1]), [7, 8], '7 PM!, 8'],
  ['is left the other half where every day counts', policy, used(['2023-03-07', 2]), [7, 7], '7 AM!'],
  ['is left nothing of two halves', workingDays, used(['2023-03-07', 1], ['2023-03-07', 2]), [7, 8], '8'],
  ['takes the worked half of a Saturday', workingDays, halfSaturdays, [3, 6], '3, 4 AM!, 6'],
  ['takes it where every day counts', policy, halfSaturdays, [4, 5], '4 AM!, 5'],
  ['can take it only once', workingDays, { ...halfSaturdays, ...used(['2023-03-04', 1]) }, [3, 6], '3, 6'],
  ['asks credit for days off and holidays alone', credit, holiday('2023-03-06'), [3, 7], '4, 5, 6'],
  ['asks credit for the free half of a Saturday', credit, halfSaturdays, [3, 4], '4 PM!'],
  ['asks credit for the other half of a day off', credit, used(['2023-03-04', 1]), [4, 4], '4 PM!'],
  ['asks credit for a day only once, and for none in its place', credit, used(['2023-03-04', 0]), [4, 4], ''],
  ['runs on over a weekend', inARow(3), {}, [3, 3], '3, 6, 7'],
  ['runs on over a holiday', inARow(3), holiday('2023-03-06'), [3, 3], '3, 7, 8'],
  ['runs through where every day counts', inARow(4, policy), {}, [3, 3], '3, 4, 5, 6'],
])('leave %s', (_, chosen, facts, [from, to], expected) => {
  const date = (day: number) => `2023-03-${String(day).padStart(2, '0')}`
  // Where every day counts, 6 to 10 with the 8th taken moves the end to 11, which gives 6, 7, 9,
  // 10, 11. A run of 3 from Friday the 3rd passes over the 4th and 5th and stops at the 7th, when
  // it has three days.
  const days = selectedDays(chosen, dayFacts({ 2023: year(facts) }, chosen), date(from), date(to))
  // Writes a day as in the table: the 7th with part 2 is "7 PM", and "!" follows where no other
  // part can be chosen.
  const write = ({ date, time_type, disableModal }: (typeof days)[number]) =>
    Number(date.slice(8)) + ['', ' AM', ' PM'][time_type]! + (disableModal ? '!' : '')
  expect(days.map(write).join(', ')).toBe(expected)
})

test('leave over New Year knows the holidays of both years', () => {
  // 29 December 2023 is a Friday, so a weekend and then the holiday on 1 January lie between the
  // two expected days. Without the facts of 2024 that Monday couldn't be known as a holiday.
  const facts = dayFacts({ 2023: year(), 2024: year(holiday('2024-01-01')) }, workingDays)
  const days = selectedDays(workingDays, facts, '2023-12-29', '2024-01-02')
  expect(days.map(({ date }) => date)).toEqual(['2023-12-29', '2024-01-02'])
})

test('a run ends when no day will ever count', () => {
  const neverWorks = WEEK.map((name) => ({
    name,
    details: [
      { type: 2, day_type: 1 as const },
      { type: 2, day_type: 2 as const },
    ],
  }))
  // The search gives up 2 + 366 days after its start, on 5 January 2024, so the facts of both
  // years are needed to get there. Without that bound the loop would never end, as no day is ever
  // added.
  const facts = dayFacts(
    { 2023: year({ workdays_detailed: neverWorks }), 2024: year({ workdays_detailed: neverWorks }) },
    inARow(2),
  )
  expect(selectedDays(inARow(2), facts, '2023-01-02', '2023-01-02')).toEqual([])
})

// Days are compared as text, so two digits are enough here, and an empty start means that nothing
// is chosen. A range grows just from a single day to a later one; once it is 05 to 08, a tap on 05
// begins anew.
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

/**
 * Stands in for the current day. Its year decides whether a balance applies: an empty one stops
 * leave in 2023, but not in 2024 or 2022.
 */
const TODAY = '2023-12-20'

// Two whole days against half a day are refused just where half days are allowed and no other
// policy helps. An empty balance doesn't stop credit unless it has a limit.
test.each<[string, object, string[], string | null]>([
  ['two years', { balance: 9 }, ['2023-12-29', '2024-01-02'], 'alert.leaves.crossed_year'],
  ['an empty balance', { balance: '0.00' }, ['2023-12-21'], 'alert.leaves.insufficient_balance'],
  ['an empty balance for next year', { balance: 0 }, ['2024-01-02'], null],
  ['an empty balance for last year', { balance: 0 }, ['2022-12-30'], null],
  ['no balance at all', { allow_half_day: 1 }, ['2023-12-21'], null],
  [
    'half a day for two',
    { balance: 0.5, allow_half_day: 1 },
    ['2023-12-21', '2023-12-22'],
    'alert.leaves.double_balance',
  ],
  ['the same with help', { balance: 0.5, allow_half_day: 1, subLeaves: [policy] }, ['2023-12-21', '2023-12-22'], null],
  ['the first credit', { balance: 0, is_replacement_policy: 1 }, ['2023-12-23'], null],
  [
    'credit beyond its limit',
    { balance: 0, is_replacement_policy: 1, has_limit: 1 },
    ['2023-12-23'],
    'alert.leaves.insufficient_balance',
  ],
  ['more whole days than are left', { balance: 0.5 }, ['2023-12-21', '2023-12-22'], null],
  ['no day', { balance: 5 }, [], 'alert.leaves.invalid_date'],
])('a selection with %s', (_, rules, dates, expected) => {
  const days = dates.map((date) => ({ date, time_type: 0 as const, disableModal: false }))
  expect(checkSelection(leavePolicy(rules), days, TODAY)).toBe(expected)
})

// Without a start_apply_date only today needs the warning. With one, the days before it do, but
// not that day itself. A policy without emergency_leave never warns here.
test.each<[object, string, boolean]>([
  [{ emergency_leave: 1 }, TODAY, true],
  [{ emergency_leave: 1 }, '2023-12-21', false],
  [{ emergency_leave: 1, start_apply_date: '2023-12-23' }, '2023-12-22', true],
  [{ emergency_leave: 1, start_apply_date: '2023-12-23' }, '2023-12-23', false],
  [{ start_apply_date: '2023-12-23' }, '2023-12-22', false],
])('%j from %s on needs a warning: %s', (rules, start, expected) => {
  expect(isEmergency(leavePolicy(rules), start, TODAY)).toBe(expected)
})
