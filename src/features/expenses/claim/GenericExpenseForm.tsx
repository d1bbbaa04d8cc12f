/*
 * Builds the form for a claim whose amount the user types in. It tells useClaimForm how to start
 * the form, where its amount is, what is wrong with it and which fields of its own go into the
 * body. The claim that comes back is handed to the screen and to each field, so all of them read
 * and change the same form.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../../texts/translator'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { readMasked, showMasked } from '../amounts'
import { ClaimEnd } from './ClaimEnd'
import { type ClaimFormProps, claimFaults, faultsOf, initialClaim } from './ClaimForm'
import { ClaimScreen } from './ClaimScreen'
import { MerchantField, ReceiptNumberField } from './ClaimTexts'
import { CurrencyField } from './CurrencyField'
import { ExtraFields } from './ExtraFields'
import { type GenericForm, genericDrafts } from './GenericForm'
import { SstField } from './SstField'
import { TravelRequestField } from './TravelRequestField'
import { useClaimForm } from './useClaimForm'

/** The form of a claim with a receipt. */
export default function GenericExpenseForm(props: ClaimFormProps<GenericForm>) {
  const { expense_policy_detail: policy, user_data } = props
  const claim = useClaimForm(props, {
    drafts: genericDrafts,
    // What user_data holds, from a draft, an earlier claim or a purchase, wins over the defaults.
    // The date and the amount come after the spread, so they replace anything of that name in it.
    start: () => ({
      ...initialClaim(policy, user_data),
      receipt_date: user_data?.receipt_date ?? '',
      amount: user_data?.amount ?? '0.00',
    }),
    // The amount is entered directly, so nothing has to be worked out from other fields.
    amountOf: ({ amount }) => amount,
    complete(form) {
      // Each fault is a pair of a condition and its message, listed in the order of the fields on
      // the screen. The starting amount of "0.00" is a fault, as Number gives 0; "0.01" passes.
      // The body carries only the two fields that this form adds.
      const { links, receiptNumber, merchantName, description, fileSize, attachment } = claimFaults(policy, form)
      const { receipt_date, amount } = form
      return {
        faults: faultsOf([
          ...links,
          [!receipt_date, t('expense.expense_form_errors.receipt_date_error')],
          receiptNumber,
          merchantName,
          [Number(amount) <= 0, t('expense.expense_form_errors.amount_positive_error')],
          description,
          fileSize,
          attachment,
        ]),
        body: { receipt_date, amount },
      }
    },
  })
  const { form, change } = claim

  // The form holds the amount with two decimals and the input shows it masked. Digits fill from
  // the right, so entering 1250 is read as 12.50.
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

/**
 * On the web, a flex item doesn't shrink below its content without minWidth 0, and a long value
 * would upset the equal halves.
 */
const styles = StyleSheet.create({
  amount: { flexDirection: 'row', gap: 12 },
  half: { flex: 1, minWidth: 0 },
})
