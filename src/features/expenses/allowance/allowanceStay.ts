import dayjs from 'dayjs'

import type { TextKey } from '../../../texts/translator'
import { type ExpensePolicy, hasTwoPlaces } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import type { AllowanceForm } from './AllowanceForm'

/** Every other allowance is paid per day. */
export const isPerNight = ({ allowance_type }: ExpensePolicy): boolean => allowance_type === 2

/** Where and when the claimant was: on the trip that the claim is linked to, else as entered. */
export function stayOf(policy: ExpensePolicy, form: AllowanceForm) {
  const { selectedTravelRequest: trip, travel_from, travel_to, date_from, date_to } = form
  return trip
    ? { travel_from: trip.travel_location, travel_to: trip.travel_location, date_from: trip.start, date_to: trip.end }
    : { travel_from: hasTwoPlaces(policy) ? travel_from : '', travel_to, date_from, date_to }
}

/** The days or nights that can be claimed. Of a trip only its official days count. */
export function possibleDuration(policy: ExpensePolicy, form: AllowanceForm): number {
  const { date_from, date_to } = stayOf(policy, form)
  if (!date_from || !date_to) return 0
  const nights = dayjs(date_to).diff(date_from, 'days')
  const official = form.selectedTravelRequest?.total_official_dates ?? []
  if (isPerNight(policy)) {
    return rulesOf(policy).paysOfficialNights && official.length > 0
      ? official.reduce((total, days) => total + days, 0)
      : Math.max(nights, 0)
  }
  return official.length > 0 ? official.reduce((total, days) => total + days + 1, 0) : Math.max(nights + 1, 0)
}

/** Those that are claimed. */
export function claimedDuration(policy: ExpensePolicy, form: AllowanceForm): number {
  const possible = possibleDuration(policy, form)
  return Math.min(form.duration ?? possible, possible)
}

type Dates = Pick<AllowanceForm, 'date_from' | 'date_to'>
/** What a date is called, and why it doesn't go with the other one: their order is wrong, or no night lies between. */
type DateTexts = Record<'title' | 'order' | 'night', TextKey>

const startAndEnd: Record<keyof Dates, DateTexts> = {
  date_from: {
    title: 'common.start_date',
    order: 'expense.expense_form_errors.date_start_greater_error',
    night: 'expense.expense_form_errors.date_start_before_error',
  },
  date_to: {
    title: 'common.end_date',
    order: 'expense.expense_form_errors.date_end_less_error',
    night: 'expense.expense_form_errors.date_end_after_error',
  },
}

const fromAndTo: Record<keyof Dates, DateTexts> = {
  date_from: {
    title: 'common.from',
    order: 'expense.expense_form_errors.date_from_greater_error',
    night: 'expense.expense_form_errors.date_from_before_error',
  },
  date_to: {
    title: 'common.to',
    order: 'expense.expense_form_errors.date_to_less_error',
    night: 'expense.expense_form_errors.date_to_after_error',
  },
}

export const dateTexts = (policy: ExpensePolicy) => (rulesOf(policy).datesFromAndTo ? fromAndTo : startAndEnd)

/** Why the date that was just chosen doesn't go with the other one. */
export function dateFault(
  policy: ExpensePolicy,
  chosen: keyof Dates,
  { date_from, date_to }: Dates,
): TextKey | undefined {
  if (!date_from || !date_to) return undefined
  const { order, night } = dateTexts(policy)[chosen]
  if (date_from > date_to) return order
  return isPerNight(policy) && date_from === date_to ? night : undefined
}
