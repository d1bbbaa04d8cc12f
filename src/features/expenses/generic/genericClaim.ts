/*
 * Lists what keeps a receipt claim from being sent. The shared checks of claimFaults and those of
 * a receipt are put in the order of the form.
 */
import { t } from '../../../texts/translator'
import { claimFaults, faultsOf } from '../claim/ClaimForm'
import type { ExpensePolicy } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import type { GenericForm } from './GenericForm'

export function genericFaults(policy: ExpensePolicy, form: GenericForm): string[] {
  // Empty text means that there is no limit. It has to be ruled out below, because Number('') is 0
  // and any positive amount would exceed it. With a limit of 100, 100.00 passes and 100.01
  // doesn't.
  const most = rulesOf(policy).keepsLimits ? policy.default_entitled : ''
  const { travelRequest, receiptNumber, merchantName, description, fileSize, attachment } = claimFaults(policy, form)
  return faultsOf(policy, form, [
    travelRequest,
    [!form.receipt_date, t('expense.expense_form_errors.receipt_date_error')],
    receiptNumber,
    merchantName,
    [!form.currency, t('expense.expense_form_errors.multicurrency_error')],
    [Number(form.amount) <= 0, t('expense.expense_form_errors.amount_positive_error')],
    [
      most !== '' && Number(form.amount) > Number(most),
      t('expense.expense_form_errors.max_claim_error', { amount: most }),
    ],
    description,
    fileSize,
    attachment,
  ])
}
