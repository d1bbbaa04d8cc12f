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

const faults = {
  date_from: {
    order: 'expense.expense_form_errors.date_start_greater_error',
    night: 'expense.expense_form_errors.date_start_before_error',
  },
  date_to: {
    order: 'expense.expense_form_errors.date_end_less_error',
    night: 'expense.expense_form_errors.date_end_after_error',
  },
} satisfies Record<string, Record<string, TextKey>>

/** Why the date that was just chosen doesn't go with the other one. */
export function dateFault(
  policy: ExpensePolicy,
  chosen: keyof typeof faults,
  { date_from, date_to }: Pick<AllowanceForm, 'date_from' | 'date_to'>,
): TextKey | undefined {
  if (!date_from || !date_to) return undefined
  if (date_from > date_to) return faults[chosen].order
  return isPerNight(policy) && date_from === date_to ? faults[chosen].night : undefined
}
