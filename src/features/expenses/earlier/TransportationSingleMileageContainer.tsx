/*
 * Takes in a single journey and shows its sub total and grand total while the user types. The
 * fields are kept together in `form`, except for the tick of the return journey, and are altered
 * through `change`. Both totals come from `singleMileage` on each render and are never stored, so
 * they can't lag behind the fields. The frame, the attachment and the button belong to
 * `UnfinishedClaim`, which doesn't get the values.
 */
import { useState } from 'react'

import { t } from '../../../texts/translator'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import { OutlinedDropdown } from '../../../ui/OutlinedDropdown'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { TickBox } from '../../../ui/TickBox'
import { FormValueRow } from '../claim/FormValueRow'
import { MaskedAmountInput } from '../claim/MaskedAmountInput'
import { RATE, singleMileage } from './singleMileage'
import { UnfinishedClaim } from './UnfinishedClaim'

const ringgit = (total: number | string) => t('expense.expense_form_labels.rm_total', { total })

/** A distance that was driven, at one rate, on a form that was never finished. */
export default function TransportationSingleMileageContainer() {
  // These are translated words, and they serve as both label and value of the options. What
  // `form.vehicle` holds therefore depends on the language.
  const vehicles = [t('expense.expense_claim.car'), t('expense.expense_claim.motorcycle')]
  // Numbers stay as text, just as the inputs give them; `singleMileage` is handed that text. The
  // first vehicle is chosen from the start, so that field is never empty.
  const [form, setForm] = useState({
    location: '',
    date: '',
    distance: '',
    vehicle: vehicles[0],
    parking: '0.00',
    toll: '0.00',
    description: '',
  })
  const [isReturn, setIsReturn] = useState(false)
  // Merges into the form as this render saw it. Fields that change together must go into one call,
  // since a second call before the next render would undo the first.
  const change = (changes: Partial<typeof form>) => setForm({ ...form, ...changes })
  // Only the distance, the return tick, parking and toll count. Choosing another vehicle changes
  // neither the totals nor the rate that is shown.
  const { subTotal, total } = singleMileage(form.distance, isReturn, form.parking, form.toll)

  // Parking and toll share one input: the name of each is its field in `form` and part of its text
  // key.
  return (
    <UnfinishedClaim title={t('expense.expense_claim.transportation')}>
      <OutlinedTextInput
        header={t('expense.expense_form_labels.travel_location')}
        value={form.location}
        onChangeText={(location) => change({ location })}
      />
      <OutlinedDatePicker
        header={t('expense.expense_form_labels.travel_date')}
        placeholder={t('expense.expense_form_labels.pick_date')}
        value={form.date}
        onChange={(date) => change({ date })}
      />
      <OutlinedTextInput
        header={t('expense.expense_form_labels.distance_km')}
        inputMode="decimal"
        value={form.distance}
        onChangeText={(distance) => change({ distance })}
      />
      <TickBox label={t('expense.expense_form_labels.return_journey_2')} checked={isReturn} onChange={setIsReturn} />
      <OutlinedDropdown
        header={t('expense.expense_form_labels.vehicle_type')}
        placeholder={t('expense.expense_form_labels.vehicle_type')}
        value={form.vehicle}
        options={vehicles.map((name) => ({ label: name, value: name }))}
        onSelect={(vehicle) => change({ vehicle })}
      />
      <FormValueRow title={t('expense.expense_form_labels.mileage_rates_km')} value={ringgit(RATE)} />
      <FormValueRow title={t('expense.expense_form_labels.sub_total')} value={ringgit(subTotal)} />
      {(['parking', 'toll'] as const).map((extra) => (
        <MaskedAmountInput
          key={extra}
          title={t(`expense.expense_form_labels.${extra}_rm`)}
          inputValue={form[extra]}
          onChangeText={(amount) => change({ [extra]: amount })}
        />
      ))}
      <FormValueRow title={t('expense.expense_form_labels.grand_total')} value={ringgit(total)} />
      <OutlinedTextInput
        header={t('common.description')}
        multiline
        value={form.description}
        onChangeText={(description) => change({ description })}
      />
    </UnfinishedClaim>
  )
}
