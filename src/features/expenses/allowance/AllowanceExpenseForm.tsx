/*
 * The form for claims paid at a rate per day or night. `useClaimForm` holds the form and gets from
 * here how to start it, what it amounts to, and how to turn it into faults and a request body. The
 * fields show values worked out by `stayOf` from the policy and the form, while edits go back
 * through `change` as partial updates. Dates are tested before they are stored; a currency without
 * a rate is stored and then reported.
 */
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'

import { record } from '../../../api/readers'
import { type TextKey, t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { PlaceField } from '../../../ui/PlaceField'
import { useAfterClosing } from '../../../ui/useAfterClosing'
import { ClaimEnd } from '../claim/ClaimEnd'
import type { ClaimFormProps } from '../claim/ClaimForm'
import { ClaimScreen } from '../claim/ClaimScreen'
import { CurrencyField } from '../claim/CurrencyField'
import { ExtraFields } from '../claim/ExtraFields'
import { MerchantField, ReceiptNumberField } from '../claim/ReceiptFields'
import { SstField } from '../claim/SstField'
import { TravelRequestField } from '../claim/TravelRequestField'
import { useClaimForm } from '../claim/useClaimForm'
import type { Currency } from '../Currency'
import { expensePolicy, hasTwoPlaces } from '../ExpensePolicy'
import { allowanceBody, allowanceFaults, claimedAmount, isBoundToTrip } from './allowanceClaim'
import { AllowanceFigures } from './AllowanceFigures'
import { allowanceDrafts, type AllowanceForm, chooseCurrency, initialAllowance } from './AllowanceForm'
import { rateIn } from './allowanceRate'
import { dateFault, dateTexts, stayOf } from './allowanceStay'

export const reads = record({ expense_policy_detail: expensePolicy })

/** The form of a claim that pays so much for every day or night. */
export default function AllowanceExpenseForm(props: ClaimFormProps<AllowanceForm>) {
  const { expense_policy_detail: policy, user_data } = props
  const claim = useClaimForm(props, {
    drafts: allowanceDrafts,
    // These functions are given the policy beside the form because the rules of the claim lie in
    // the policy. Faults and body are worked out from the same form, so they cannot disagree about
    // what was entered.
    start: () => initialAllowance(policy, user_data),
    amountOf: (form) => claimedAmount(policy, form),
    complete: (form) => ({ faults: allowanceFaults(policy, form), body: allowanceBody(policy, form) }),
  })
  const { form, change } = claim
  const { currency, selectedTravelRequest: trip } = form
  const stay = stayOf(policy, form)
  // Disables the places and the dates together. The currency field and the figures are not given
  // it.
  const isBound = isBoundToTrip(policy, form)
  const tellFault = useAfterClosing((fault: TextKey) => void notify(t(fault)))
  const tellNoRate = useAfterClosing(
    () => void notify(t('common.error'), t('expense.expense_form_errors.multicurrency_error')),
  )

  // Warns on opening if the starting currency has a rate of 0; the user's own currency is tried
  // before the form's. As an effect event it may read current props without being listed as a
  // dependency, so the check runs on mounting and not after every edit.
  const start = useEffectEvent(() => {
    if (rateIn(policy, user_data?.currency ?? currency) === 0) tellNoRate()
  })
  useEffect(() => start(), [])

  // The choice is kept even when its rate is 0: the notice informs but does not undo it.
  // `chooseCurrency` also gets the former currency, so it has to be called with the value from
  // before the change.
  function pickCurrency(wanted: Currency) {
    change(chooseCurrency(policy, wanted, currency))
    if (rateIn(policy, wanted) === 0) tellNoRate()
  }

  // A new date clears `duration`, since a number chosen for the former dates may not fit the new
  // ones. The test runs on the form as it would become, so a new `date_to` is judged together with
  // the `date_from` already there. If there is a fault, nothing is stored and the field keeps its
  // former date.
  function changeDate(field: 'date_from' | 'date_to', date: string) {
    const update = { [field]: date, duration: undefined }
    const fault = dateFault(policy, field, { ...form, ...update })
    if (fault) tellFault(fault)
    else change(update)
  }

  // Two fields appear only if the policy asks for two places and no travel request is linked.
  // Otherwise there is one, labelled `travel_location` but stored as `travel_to`. So picking a
  // travel request under a policy with two places takes the `travel_from` field away.
  const placeFields =
    hasTwoPlaces(policy) && !trip
      ? (['travel_from', 'travel_to'] as const).map((field) => ({ field, label: field }))
      : [{ field: 'travel_to' as const, label: 'travel_location' as const }]

  return (
    <ClaimScreen claim={claim}>
      <TravelRequestField
        claim={claim}
        onPick={(selectedTravelRequest) => change({ selectedTravelRequest, duration: undefined })}
      />
      {placeFields.map(({ field, label }) => (
        <PlaceField
          key={field}
          placeholder={t(`expense.expense_form_labels.${label}`)}
          value={stay[field]}
          onChange={(place) => change({ [field]: place })}
          disabled={isBound}
        />
      ))}
      <View style={styles.dates}>
        {(['date_from', 'date_to'] as const).map((field) => (
          <OutlinedDatePicker
            key={field}
            placeholder={t(dateTexts(policy)[field].title)}
            value={stay[field]}
            onChange={(date) => changeDate(field, date)}
            disabled={isBound}
            containerStyle={styles.date}
          />
        ))}
      </View>
      <ExtraFields claim={claim} />
      <CurrencyField claim={claim} onChoose={pickCurrency} />
      <AllowanceFigures policy={policy} form={form} onChange={change} />
      <SstField claim={claim} />
      {policy.required_merchant_name ? <MerchantField claim={claim} /> : null}
      {policy.required_receipt_number ? <ReceiptNumberField claim={claim} /> : null}
      <ClaimEnd claim={claim} />
    </ClaimScreen>
  )
}

/**
 * Both date pickers have the same `flex`, so they share the row equally whatever the length of
 * their texts.
 */
const styles = StyleSheet.create({
  dates: { flexDirection: 'row', gap: 12 },
  date: { flex: 1, minWidth: 0 },
})
