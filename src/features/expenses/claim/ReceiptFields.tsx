/*
 * Offers two inputs that show their value from the claim's form and pass each edit to change as a
 * patch with just their own field. They keep no state and check nothing; the generic form gets
 * those faults from claimFaults.
 */
import { t } from '../../../texts/translator'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import type { Claim } from './useClaimForm'

export const ReceiptNumberField = ({ claim: { form, change } }: { claim: Claim }) => (
  <OutlinedTextInput
    header={t('expense.expense_form_labels.receipt_number')}
    placeholder={t('expense.expense_form_labels.receipt_number_label')}
    value={form.receipt_number}
    onChangeText={(receipt_number) => change({ receipt_number })}
  />
)

export const MerchantField = ({ claim: { form, change } }: { claim: Claim }) => (
  <OutlinedTextInput
    header={t('expense.expense_form_labels.merchant_name')}
    placeholder={t('expense.expense_form_labels.merchant_name_label')}
    value={form.merchant_name}
    onChangeText={(merchant_name) => change({ merchant_name })}
  />
)
