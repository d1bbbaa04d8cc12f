import { t } from '../../../texts/translator'
import { claimFaults, faultsOf, isBlank } from '../claim/ClaimForm'
import { type ExpensePolicy, hasTwoPlaces } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import type { AllowanceForm } from './AllowanceForm'
import { rateIn } from './allowanceRate'
import { claimedDuration, stayOf } from './allowanceStay'

/** What the days or nights come to: "99.99". */
export const allowanceTotal = (policy: ExpensePolicy, form: AllowanceForm): string =>
  (claimedDuration(policy, form) * rateIn(policy, form.currency)).toFixed(2)

/** Under a shadow limit the total is only the most that should be claimed. */
export const claimedAmount = (policy: ExpensePolicy, form: AllowanceForm): string =>
  policy.shadow_limit ? form.amount : allowanceTotal(policy, form)

/** Dates and places are a trip's wherever the policy demands one. */
export const isBoundToTrip = (policy: ExpensePolicy, form: AllowanceForm): boolean =>
  Boolean(form.selectedTravelRequest) || policy.require_travel_request

export function allowanceFaults(policy: ExpensePolicy, form: AllowanceForm): string[] {
  const { travelRequest, attachment, description, merchantName, receiptNumber, fileSize } = claimFaults(policy, form)
  const { checksInSteps, keepsLimits } = rulesOf(policy)
  const isFree = !isBoundToTrip(policy, form)
  const isFrom = hasTwoPlaces(policy)
  const lacksFrom = isFree && isFrom && isBlank(form.travel_from)
  const lacksTo = isFree && isBlank(form.travel_to)
  return faultsOf(policy, form, [
    travelRequest,
    // Of two missing places only one is told.
    [
      lacksTo && (checksInSteps || !lacksFrom),
      t(`expense.expense_form_errors.${isFrom ? 'travel_to_error' : 'travel_location_error'}`),
    ],
    [lacksFrom && !(checksInSteps && lacksTo), t('expense.expense_form_errors.travel_from_error')],
    [isFree && !form.date_from, t('expense.expense_form_errors.start_date_error')],
    [isFree && !form.date_to, t('expense.expense_form_errors.end_date_error')],
    attachment,
    description,
    merchantName,
    receiptNumber,
    fileSize,
    [
      keepsLimits && policy.shadow_limit && Number(form.amount) > Number(allowanceTotal(policy, form)),
      t('expense.expense_form_errors.amt_claim_error'),
    ],
    [rateIn(policy, form.currency) === 0, t('expense.expense_form_errors.multicurrency_error')],
  ])
}

/** What is sent besides the values that all claims have. */
export const allowanceBody = (policy: ExpensePolicy, form: AllowanceForm) => ({
  ...stayOf(policy, form),
  days: claimedDuration(policy, form),
  total_claimable: claimedAmount(policy, form),
})
