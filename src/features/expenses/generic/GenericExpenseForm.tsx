/*
 * Shows the form of a claim that is one receipt, with its date, amount and currency. The policy
 * and the values entered so far come in as props; useClaimForm keeps the form and is told here how
 * to start it, which amount it claims and what to check and send. The date and amount fields hand
 * their updates to change, while the shared fields get the whole claim and need no wiring here.
 */
import { StyleSheet, View } from 'react-native'

import { record } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { readMasked, showMasked } from '../amounts'
import { ClaimEnd } from '../claim/ClaimEnd'
import type { ClaimFormProps } from '../claim/ClaimForm'
import { ClaimScreen } from '../claim/ClaimScreen'
import { CurrencyField } from '../claim/CurrencyField'
import { ExtraFields } from '../claim/ExtraFields'
import { MerchantField, ReceiptNumberField } from '../claim/ReceiptFields'
import { SstField } from '../claim/SstField'
import { TravelRequestField } from '../claim/TravelRequestField'
import { useClaimForm } from '../claim/useClaimForm'
import { expensePolicy } from '../ExpensePolicy'
import { genericFaults } from './genericClaim'
import { genericDrafts, type GenericForm, initialGeneric } from './GenericForm'

/**
 * Names the policy alone. The values in user_data are read later, by initialGeneric.
 */
export const reads = record({ expense_policy_detail: expensePolicy })

/** The form of a claim with a receipt. */
export default function GenericExpenseForm(props: ClaimFormProps<GenericForm>) {
  const { expense_policy_detail: policy, user_data } = props
  const claim = useClaimForm(props, {
    drafts: genericDrafts,
    // Without user_data the default of initialGeneric applies, and the form starts blank.
    start: () => initialGeneric(policy, user_data),
    amountOf: ({ amount }) => amount,
    // The body has just the two values that are particular to a receipt; currency, description and
    // attachments are in claimBody.
    complete: (form) => ({
      faults: genericFaults(policy, form),
      body: { receipt_date: form.receipt_date, amount: form.amount },
    }),
  })
  const { form, change } = claim

  return (
    <ClaimScreen claim={claim}>
      <TravelRequestField claim={claim} />
      <OutlinedDatePicker
        placeholder={t('expense.expense_form_labels.receipt_date')}
        value={form.receipt_date}
        onChange={(receipt_date) => change({ receipt_date })}
      />
      <ReceiptNumberField claim={claim} />
      <MerchantField claim={claim} />
      <ExtraFields claim={claim} />
      <View style={styles.amount}>
        <CurrencyField claim={claim} containerStyle={styles.half} />
        <OutlinedTextInput
          header={t('expense.expense_form_labels.amount')}
          inputMode="numeric"
          selectTextOnFocus
          value={showMasked(form.amount)}
          onChangeText={(text) => change({ amount: readMasked(text, 2) })}
          containerStyle={styles.half}
        />
      </View>
      <SstField claim={claim} />
      <ClaimEnd claim={claim} />
    </ClaimScreen>
  )
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, minWidth: 0 },
})
