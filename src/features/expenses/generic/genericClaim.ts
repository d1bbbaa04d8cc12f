import { t } from '../../../texts/translator'
import { claimFaults, faultsOf } from '../claim/ClaimForm'
import type { ExpensePolicy } from '../ExpensePolicy'
import type { GenericForm } from './GenericForm'

export function genericFaults(policy: ExpensePolicy, form: GenericForm): string[] {
  const { links, receiptNumber, merchantName, description, fileSize, attachment } = claimFaults(policy, form)
  return faultsOf([
    ...links,
    [!form.receipt_date, t('expense.expense_form_errors.receipt_date_error')],
    receiptNumber,
    merchantName,
    [Number(form.amount) <= 0, t('expense.expense_form_errors.amount_positive_error')],
    description,
    fileSize,
    attachment,
  ])
}
