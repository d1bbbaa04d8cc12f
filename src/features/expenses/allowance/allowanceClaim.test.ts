/*
 * Checks what an allowance claim pays, sends and asks for by running whole forms through the
 * functions that do the reckoning. Policies, trips and earlier claims are first read from raw
 * values, so numbers and identifiers that arrive as text are covered too. Most cases go through
 * one helper, which opens a form under a policy and gathers its body, total and currency code in
 * one object to compare. The policies, the trip and the March dates are shared, so a case that
 * needs something else spreads them into a new object.
 */
import { type ApprovedTravelRequest, approvedTravelRequest, selectTravelRequest } from '../claim/SelectedTravelRequest'
import { currency } from '../Currency'
import { type ExpensePolicy, expensePolicy } from '../ExpensePolicy'
import { expenseClaim } from '../requests/ExpenseClaim'
import { allowanceBody, allowanceFaults, allowanceTotal } from './allowanceClaim'
import { allowanceEnteredBefore, type AllowanceForm, chooseCurrency, initialAllowance } from './AllowanceForm'
import { dateFault } from './allowanceStay'

const MYR = currency({ id: 1, code: 'MYR' })
const SGD = currency({ id: 2, code: 'SGD' })
const USD = currency({ id: 3, code: 'USD' })

/**
 * The order of both lists matters. MYR is the first currency, so a claim starts in it and the
 * policy's own rate belongs to it. SGD comes before MYR among the rates, so it is the first to
 * stand in for a currency that can't be paid, such as USD, which has no rate.
 */
const perDay = expensePolicy({
  company_expense_policy_id: '21',
  display_name: 'Meal Allowance',
  tag_travel_request: 1,
  travel_location: 1,
  allowance_type: 1,
  rate: '33.33',
  currencies: [{ currency: MYR }, { currency: SGD }, { currency: USD }],
  currency_rates: [
    // The policy doesn't pay in this one.
    { currency_id: 9, default_entitled: '700.00' },
    { currency_id: '2', default_entitled: '20.00' },
    { currency_id: '1', default_entitled: '33.33' },
  ],
})
/**
 * Read again because isPerNight compares with the number 2, which the text '2' would not equal.
 */
const perNight = expensePolicy({ ...perDay, allowance_type: '2', travel_location: '2' })

/**
 * Each entry of the official dates counts one day more than its number, so [2, '0'] gives 3 + 1 =
 * 4 days, although the dates span 10.
 */
const approved = approvedTravelRequest({
  user_travel_request_id: 5,
  request_code: 'TR-5',
  travel_location: 'Penang',
  start: '01 Mar 2024',
  end: '2024-03-10 00:00:00',
  total_official_dates: [2, '0'],
})
const trip = selectTravelRequest(approved)
const march = { travel_to: 'Ipoh', date_from: '2024-03-01', date_to: '2024-03-03' }

/**
 * The form has to be opened first: that drops a trip the policy doesn't ask for and settles the
 * currency, and both the body and the total depend on these.
 */
const claim = (policy: ExpensePolicy, entered: Partial<AllowanceForm>) => {
  const form = initialAllowance(policy, entered)
  return { ...allowanceBody(policy, form), total: allowanceTotal(policy, form), code: form.currency?.code }
}

// 1 to 3 March differ by 2, which makes 2 nights but 3 days: 3 × 33.33 = 99.99. A typed duration
// can only lower the count, as min(3, 2) = 2 shows, and a missing date makes it 0 whatever was
// typed. A linked trip replaces the March dates. Its official days count per day, but not per
// night under these rules, so 1 to 10 March pays 9 nights.
it.each<[string, ExpensePolicy, Partial<AllowanceForm>, days: number, total: string]>([
  ['both ends of the dates', perDay, march, 3, '99.99'],
  ['the nights between them', perNight, march, 2, '66.66'],
  ['a leap day', perDay, { date_from: '2024-02-28', date_to: '2024-03-01' }, 3, '99.99'],
  ['a single day', perDay, { ...march, date_to: '2024-03-01' }, 1, '33.33'],
  ['fewer, where fewer are claimed', perDay, { ...march, duration: 2 }, 2, '66.66'],
  ['never more than there are', perNight, { ...march, duration: 3 }, 2, '66.66'],
  ['nothing without dates', perDay, { date_from: '2024-03-01', duration: 2 }, 0, '0.00'],
  ['the official days of a trip', perDay, { ...march, selectedTravelRequest: trip }, 4, '133.32'],
  [
    'no trip that the policy has stopped asking for',
    { ...perDay, tag_travel_request: false },
    { ...march, selectedTravelRequest: trip },
    3,
    '99.99',
  ],
  ['every night of a trip', perNight, { selectedTravelRequest: trip }, 9, '299.97'],
  [
    'every day of a trip without official ones',
    perDay,
    { selectedTravelRequest: { ...trip, total_official_dates: [] } },
    10,
    '333.30',
  ],
])('pays %s', (_, policy, entered, days, total) => {
  expect(claim(policy, entered)).toMatchObject({ days, total, total_claimable: total })
})

/**
 * No currency has a rate here, so the wanted one is kept and pays 0.
 */
const without = { ...perDay, currency_rates: [], rate: 0 }

// Totals are for the 3 days of March. Currency 9 has a listed rate but isn't among the policy's
// currencies, so its rate is 0. An own rate of 40 gives 3 × 40 = 120 in MYR only. '33.3333' is
// rounded to cents before it is multiplied; otherwise the total would show as 100.00.
it.each<[string, ExpensePolicy, Partial<AllowanceForm>, code: string, total: string]>([
  ['the rate of the chosen currency', perDay, { currency: SGD }, 'SGD', '60.00'],
  ['the first currency with a rate instead of one without', perDay, { currency: USD }, 'SGD', '60.00'],
  [
    'the same instead of one that the policy has given up',
    perDay,
    { currency: currency({ id: 9, code: 'IDR' }) },
    'SGD',
    '60.00',
  ],
  ["the policy's own rate before the listed one", { ...perDay, rate: 40 }, {}, 'MYR', '120.00'],
  ['the listed rate in any other currency', { ...perDay, rate: 40 }, { currency: SGD }, 'SGD', '60.00'],
  ["the policy's own rate where no currency has one", { ...perDay, currency_rates: [] }, {}, 'MYR', '99.99'],
  ['a rate as it shows', expensePolicy({ ...perDay, rate: '33.3333' }), {}, 'MYR', '99.99'],
  ['nothing without any rate', without, { currency: USD }, 'USD', '0.00'],
])('pays %s', (_, policy, entered, code, total) => {
  expect(claim(policy, { ...march, ...entered })).toMatchObject({ code, total })
})

it('claims what was typed under a shadow limit, and starts again with what was claimed before', () => {
  const policy = { ...perDay, shadow_limit: true }
  const sent = expenseClaim({ date_from: '2024-03-01', date_to: '03 Mar 2024', duration: '2', total_amount: 1250.5 })
  // The total stays the limit, 2 × 33.33, while the sum claimed before is carried over as typed.
  expect(claim(policy, allowanceEnteredBefore(sent, policy))).toMatchObject({
    date_to: '2024-03-03',
    days: 2,
    total: '66.66',
    total_claimable: '1250.50',
  })
})

it('keeps the trip of a claim that an earlier form sends again, with its official days as they are now', () => {
  const sent = expenseClaim({ travel_request_id: 5, travel_request_code: 'TR-5', travel_to: 'Penang', duration: 9 })
  const daysOn = (policy: ExpensePolicy, offered: ApprovedTravelRequest[]) =>
    claim(policy, allowanceEnteredBefore(sent, policy, offered)).days
  const earlier: ExpensePolicy = { ...perDay, generation: 'earlier' }
  // The claim brings no dates, so only an offered trip can give any days: its 4 official ones cap
  // the 9 that were sent.
  expect([daysOn(earlier, [approved]), daysOn(earlier, []), daysOn(perDay, [approved])]).toEqual([4, 0, 0])
})

it('keeps no sum in a currency that it was not typed in', () => {
  const policy = { ...perDay, shadow_limit: true }
  const typed = { ...march, amount: '500.00' }
  expect(claim(policy, { ...typed, currency: SGD })).toMatchObject({ code: 'SGD', total_claimable: '500.00' })
  // USD gives way to SGD, so 500.00 would silently change its currency if it were kept.
  expect(claim(policy, { ...typed, currency: USD })).toMatchObject({ code: 'SGD', total_claimable: '0.00' })
  expect(chooseCurrency(policy, USD, MYR)).toEqual({ currency: SGD, amount: '0.00' })
  // The third argument is the currency the sum was typed in. As that is SGD already, no amount is
  // returned, and spreading the result over a form leaves the sum alone.
  expect(chooseCurrency(policy, USD, SGD)).toEqual({ currency: SGD })
})

it("sends a trip's dates and place in place of those that were entered", () => {
  const entered = { ...march, travel_from: 'Klang' }
  expect(claim(perNight, entered)).toMatchObject({ ...entered })
  expect(claim(perDay, entered)).toMatchObject({ ...entered, travel_from: '' })
  // The trip's one location fills both places, and its dates come out in one format although they
  // were given in two.
  expect(claim(perNight, { ...entered, selectedTravelRequest: trip })).toMatchObject({
    travel_from: 'Penang',
    travel_to: 'Penang',
    date_from: '2024-03-01',
    date_to: '2024-03-10',
  })
})

// The lists are compared whole, so order counts and nothing extra may be told. A place of only
// spaces is missing. With both places missing one fault appears: the first place, or the second on
// an earlier form. A required trip silences the questions about places and dates even before it is
// chosen.
it.each<[string, ExpensePolicy, Partial<AllowanceForm>, string[]]>([
  ['nothing', perDay, march, []],
  [
    'the place and the dates',
    perDay,
    { travel_to: ' ' },
    ['Please fill in Travel location', 'Please select a start date', 'Please select an end date'],
  ],
  ['first where the journey began', perNight, { ...march, travel_to: '' }, ['Please fill in Travel from location']],
  [
    'then where it led',
    perNight,
    { ...march, travel_from: 'Klang', travel_to: '' },
    ['Please fill in Travel to location'],
  ],
  [
    'first where it led, on an earlier form',
    { ...perNight, generation: 'earlier' },
    { ...march, travel_to: '' },
    ['Please fill in Travel to location'],
  ],
  ['only the trip', { ...perDay, require_travel_request: true }, {}, ['Please select a Travel request']],
  ['nothing more with a trip', { ...perNight, require_travel_request: true }, { selectedTravelRequest: trip }, []],
  ['a rate', without, march, ['No limit/rate set for this expense. Please contact your administrator']],
])('asks for %s', (_, policy, entered, faults) => {
  expect(allowanceFaults(policy, initialAllowance(policy, entered))).toEqual(faults)
})

it.each([
  ['a start after the end', perDay, 'date_from', '2024-03-02', '2024-03-01', 'date_start_greater_error'],
  ['an end before the start', perDay, 'date_to', '2024-03-02', '2024-03-01', 'date_end_less_error'],
  ['a start without a night', perNight, 'date_from', '2024-03-01', '2024-03-01', 'date_start_before_error'],
  ['an end without a night', perNight, 'date_to', '2024-03-01', '2024-03-01', 'date_end_after_error'],
  ['an earlier end', { ...perDay, generation: 'earlier' }, 'date_to', '2024-03-02', '2024-03-01', 'date_to_less_error'],
] as const)('refuses %s', (_, policy, chosen, date_from, date_to, fault) => {
  // The date just chosen decides the wording: the same wrong pair gives one key for the start and
  // another for the end.
  expect(dateFault(policy, chosen, { date_from, date_to })).toBe(`expense.expense_form_errors.${fault}`)
  expect(dateFault(policy, chosen, { date_from, date_to: '2024-03-05' })).toBeUndefined()
})
