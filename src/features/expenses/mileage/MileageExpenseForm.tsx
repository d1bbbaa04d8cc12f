/*
 * Shows the form of a claim for a driven distance and prepares it for sending. The entered values
 * are kept by useClaimForm and the rates by useMileageRates; journeyOf joins the two, and
 * priceJourney works out the price anew wherever it is needed. Values on which the rate depends go
 * through choose, which also looks for the rate, while the others only call change. A complete
 * form without a price isn't given a body: its price is looked for and told first.
 */
import { useEffect, useEffectEvent } from 'react'

import { record } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { OutlinedDropdown } from '../../../ui/OutlinedDropdown'
import { PlaceField } from '../../../ui/PlaceField'
import { money } from '../amounts'
import { ClaimEnd } from '../claim/ClaimEnd'
import type { ClaimFormProps } from '../claim/ClaimForm'
import { ClaimScreen } from '../claim/ClaimScreen'
import { CurrencyField } from '../claim/CurrencyField'
import { ExtraFields } from '../claim/ExtraFields'
import { MerchantField, ReceiptNumberField } from '../claim/ReceiptFields'
import { SstField } from '../claim/SstField'
import { TravelRequestField } from '../claim/TravelRequestField'
import { useClaimForm } from '../claim/useClaimForm'
import { expensePolicy, hasTwoDates, hasTwoPlaces } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import { mileageAmounts, mileageBody, mileageFaults, vehicleOf } from './mileageClaim'
import { MileageFigures } from './MileageFigures'
import { initialMileage, type MileageForm, mileageDrafts } from './MileageForm'
import { priceJourney } from './mileageRates'
import { useMileageRates } from './useMileageRates'

export const reads = record({ expense_policy_detail: expensePolicy })

/** The form of a claim for a distance that was driven. */
export default function MileageExpenseForm(props: ClaimFormProps<MileageForm>) {
  const { expense_policy_detail: policy, user_data } = props
  const rates = useMileageRates(props)
  const claim = useClaimForm(props, {
    drafts: mileageDrafts,
    start: () => initialMileage(policy, user_data),
    // Undefined while a driven distance has no price yet.
    amountOf: (form) => mileageAmounts(policy, form, priceJourney(rates.journeyOf(form))).total_amount,
    // Faults can be told without a price, so only a form with neither faults nor a price is held
    // back. It then returns undefined instead of a body, which would lack its sums.
    complete(form) {
      const faults = mileageFaults(policy, form)
      const price = priceJourney(rates.journeyOf(form))
      if (price || faults.length > 0) return { faults, body: mileageBody(policy, form, price) }
      // Not awaited: complete has to answer at once, and the message follows when the price is
      // found.
      void tellPrice(form)
      return undefined
    },
  })
  const { form, change } = claim
  // Where the receipt is one for parking, a policy without parking has no use for it. Its number
  // and merchant are then shown only if the policy requires them.
  const hasReceipt = !rulesOf(policy).hasParkingReceipt || policy.include_parking

  /** Looks for the price once more. Whoever sends the form may not have its sums in view. */
  async function tellPrice(complete: MileageForm) {
    // Works with the form that was passed in, so the total told belongs to the values that were
    // checked, even if the user changes a field meanwhile.
    const price = await rates.findPrice(complete)
    if (!price) return
    const { total_amount } = mileageAmounts(policy, complete, price)
    await notify(t('expense.expense_form_labels.grand_total'), money(complete.currency, total_amount))
  }

  /** Looks for the rate as soon as all is chosen from which it follows. */
  function findRate(chosen: MileageForm) {
    // The day matters only where the rate depends on it. Asking vehicleOf, not just the id in the
    // form, keeps a vehicle that the policy no longer lists from starting a search.
    const isChosen = vehicleOf(policy, chosen) && chosen.currency && (chosen.date_from || !policy.is_dynamic_mileage)
    if (isChosen) void rates.findPrice(chosen)
  }
  // A new form already has a vehicle, and a draft may have all that is needed, so the rate is
  // looked for once at the start. As an effect event it reads the form without making the effect
  // run again at each change.
  const start = useEffectEvent(() => findRate(form))
  useEffect(() => start(), [])

  // The form of this rendering doesn't have the update yet, even after change. Without merging it
  // here, the search would use the former vehicle, currency or day.
  function choose(update: Partial<MileageForm>) {
    change(update)
    findRate({ ...form, ...update })
  }

  // The screen also counts as busy while rates are looked for; the fields below get the claim
  // without that.
  return (
    <ClaimScreen claim={{ ...claim, busy: claim.busy || rates.busy }}>
      <TravelRequestField claim={claim} />
      {hasTwoPlaces(policy) ? (
        <PlaceField
          placeholder={t('expense.expense_form_labels.travel_from')}
          value={form.travel_from}
          onChange={(travel_from) => change({ travel_from })}
        />
      ) : null}
      <PlaceField
        placeholder={t(`expense.expense_form_labels.${hasTwoPlaces(policy) ? 'travel_to' : 'travel_location'}`)}
        value={form.travel_to}
        onChange={(travel_to) => change({ travel_to })}
      />
      <OutlinedDatePicker
        placeholder={t('expense.expense_form_labels.travel_from_date')}
        value={form.date_from}
        onChange={(date_from) => choose({ date_from })}
      />
      {hasTwoDates(policy) ? (
        <OutlinedDatePicker
          placeholder={t('expense.expense_form_labels.travel_to_date')}
          value={form.date_to}
          onChange={(date_to) => change({ date_to })}
        />
      ) : null}
      <ExtraFields claim={claim} />
      <CurrencyField
        claim={claim}
        onChoose={(currency) => choose({ currency })}
        disabled={policy.is_dynamic_mileage && !form.date_from}
      />
      <OutlinedDropdown
        placeholder={t('expense.expense_form_labels.vehicle_type')}
        sheetTitle={t('expense.choose_vehicle')}
        value={vehicleOf(policy, form)?.vehicle_type}
        options={policy.vehicles.map(({ id, vehicle_type }) => ({ label: vehicle_type, value: id }))}
        onSelect={(vehicle_type_id) => choose({ vehicle_type_id })}
      />
      <MileageFigures policy={policy} form={form} journey={rates.journeyOf(form)} onChange={change} />
      <SstField claim={claim} />
      {hasReceipt || policy.required_receipt_number ? <ReceiptNumberField claim={claim} /> : null}
      {hasReceipt || policy.required_merchant_name ? <MerchantField claim={claim} /> : null}
      <ClaimEnd claim={claim} />
    </ClaimScreen>
  )
}
