/*
 * Checks the limits on a selection of leave days: the first fault that leaveTerms finds, its limit
 * on length, and when isEmergency asks for a warning. Rules go through leavePolicy and dates
 * through leaveDay, so the cases may use raw values such as '0.00'.
 */
import { type DayPart, leaveDay } from './LeaveDay'
import { leavePolicy } from './LeavePolicy'
import { isEmergency, leaveTerms } from './leaveTerms'

const policy = leavePolicy({})
/**
 * Fixed, because both the year of a balance and the emergency warning are judged against it.
 */
const TODAY = '2023-12-20'

// With 0.5 left and half days allowed, 2 × 0.5 makes room for one day, so two are a fault, unless
// subLeaves can help.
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
  const days = dates.map((date) => leaveDay({ date }))
  expect(leaveTerms(leavePolicy(rules), days, TODAY).fault).toBe(expected)
})

// The start date is compared strictly: the 22nd is before the 23rd and warns, the 23rd doesn't.
// Without one, today itself still warns.
test.each<[object, string, boolean]>([
  [{ emergency_leave: 1 }, TODAY, true],
  [{ emergency_leave: 1 }, '2023-12-21', false],
  [{ emergency_leave: 1, start_apply_date: '2023-12-23' }, '2023-12-22', true],
  [{ emergency_leave: 1, start_apply_date: '2023-12-23' }, '2023-12-23', false],
  [{ start_apply_date: '2023-12-23' }, '2023-12-22', false],
])('%j from %s on needs a warning: %s', (rules, start, expected) => {
  expect(isEmergency(leavePolicy(rules), start, TODAY)).toBe(expected)
})

/**
 * Gives the parts consecutive dates from 2023-12-01; the pattern holds for up to nine.
 */
const days = (...parts: DayPart[]) =>
  parts.map((time_type, index) => leaveDay({ date: `2023-12-0${index + 1}`, time_type }))

// A whole and a half day make 1.5, which just fits '1.50'; without a leave_count there is no
// limit.
test.each([
  [2, [0, 0], false],
  [2, [0, 0, 1], true],
  ['1.50', [0, 1], false],
  [0.5, [0], true],
  [undefined, [0, 0, 0], false],
] as const)('a request of at most %s days with the parts %j is too long: %s', (leave_count, parts, expected) => {
  expect(leaveTerms(leavePolicy({ leave_count }), days(...parts), TODAY).isTooLong).toBe(expected)
})
