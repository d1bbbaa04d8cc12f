/*
 * Works out what is wrong with a mileage form and what is sent for it. Both rest on vehicleOf,
 * which looks up the chosen vehicle in the policy, and the sums come from mileageAmounts. The
 * policy's generation decides whether mileageFaults tells all that is missing or only the first
 * thing. The body is built without any check and takes the price from its caller, so the faults
 * have to be looked at before it is sent.
 */
import { isSame } from '../../../api/byValue'
import { t } from '../../../texts/translator'
import { type Check, claimFaults, faultsOf, isBlank } from '../claim/ClaimForm'
import { type ExpensePolicy, hasTwoDates, hasTwoPlaces } from '../ExpensePolicy'
import { rulesOf } from '../generations'
import type { MileageForm } from './MileageForm'
import { calculateGrandTotal, type MileagePrice } from './mileageRates'
import type { MileageVehicle } from './MileageVehicle'

/** Nothing where the policy no longer lists it. */
export const vehicleOf = ({ vehicles }: ExpensePolicy, form: MileageForm): MileageVehicle | undefined =>
  vehicles.find(({ id }) => isSame(id, form.vehicle_type_id))

/**
 * Parking and toll count only where the policy includes them. Without a price nobody knows the sums, unless nothing was
 * driven.
 */
export function mileageAmounts(policy: ExpensePolicy, form: MileageForm, price?: MileagePrice) {
  // Undefined means that the sum isn't known, which differs from "0.00" for nothing driven. A
  // price of "0.00" is kept, since ?? replaces only a missing one.
  const sub_total = price?.subTotal ?? (Number(form.distance) === 0 ? '0.00' : undefined)
  // The form may still hold an amount from a claim sent before, though the policy has since
  // dropped parking or toll.
  const parking_amount = policy.include_parking ? form.parking_amount : '0.00'
  const toll_amount = policy.include_toll ? form.toll_amount : '0.00'
  // "0.00" is text that isn't empty, so it counts as known: with 5.00 for parking the total is
  // 5.00. An unknown sub-total leaves the total unknown too.
  const total_amount = sub_total && calculateGrandTotal(sub_total, parking_amount, toll_amount)
  return { sub_total, parking_amount, toll_amount, total_amount }
}

/**
 * Where the policy lists no vehicle there is nothing to choose, so the message says instead that
 * no rate is set.
 */
const noVehicle = (policy: ExpensePolicy, form: MileageForm): Check => [
  !vehicleOf(policy, form),
  t(policy.vehicles.length > 0 ? 'expense.choose_vehicle' : 'expense.expense_form_errors.multicurrency_error'),
]

/**
 * Each check pairs a condition that is true for a fault with its message. The order here is the
 * order in which the faults are told.
 */
function checksOf(policy: ExpensePolicy, form: MileageForm): Check[] {
  const { travelRequest, receiptNumber, merchantName, description, fileSize, attachment } = claimFaults(policy, form)
  // The field travel_to holds the only place as well as the second of two; just the message
  // differs.
  const place = hasTwoPlaces(policy) ? 'travel_to' : 'travel_location'
  return [
    travelRequest,
    [!form.date_from, t('expense.expense_form_errors.travel_date_error')],
    [hasTwoDates(policy) && !form.date_to, t('expense.expense_form_errors.travel_to_date_error')],
    [isBlank(form.travel_to), t(`expense.expense_form_errors.${place}_field_error`)],
    [hasTwoPlaces(policy) && isBlank(form.travel_from), t('expense.expense_form_errors.travel_from_field_error')],
    noVehicle(policy, form),
    [Number(form.distance) === 0, t('expense.expense_form_errors.travel_distance_error')],
    receiptNumber,
    merchantName,
    description,
    fileSize,
    attachment,
  ]
}

/** The earlier form tells only the first thing that is missing, and takes parking and toll alone. */
function firstCheckOf(policy: ExpensePolicy, form: MileageForm): Check[] {
  const { travelRequest, receiptNumber, merchantName, description, fileSize, attachment } = claimFaults(policy, form)
  const place = hasTwoPlaces(policy) ? 'travel_to' : 'travel_location'
  // The order decides which single message is told. The distance check needs no price: it asks for
  // the total only when the distance is zero, and then the total is parking plus toll. So 5.00 for
  // parking passes with no distance, and nothing at all doesn't.
  const checks: Check[] = [
    travelRequest,
    [hasTwoPlaces(policy) && isBlank(form.travel_from), t('expense.expense_form_errors.travel_from_error')],
    [isBlank(form.travel_to), t(`expense.expense_form_errors.${place}_error`)],
    [!form.date_from, t('expense.expense_form_errors.date_error')],
    [hasTwoDates(policy) && !form.date_to, t('expense.expense_form_errors.to_date_error')],
    noVehicle(policy, form),
    [
      Number(form.distance) === 0 && Number(mileageAmounts(policy, form).total_amount) === 0,
      t('expense.expense_form_errors.distance_error'),
    ],
    attachment,
    description,
    receiptNumber,
    merchantName,
    fileSize,
  ]
  // Leaves one check at most, and an empty list where nothing is at fault.
  return checks.filter(([isFaulty]) => isFaulty).slice(0, 1)
}

export const mileageFaults = (policy: ExpensePolicy, form: MileageForm): string[] =>
  faultsOf(policy, form, (rulesOf(policy).checksInSteps ? firstCheckOf : checksOf)(policy, form))

/** What is sent besides the values that all claims have. */
export const mileageBody = (policy: ExpensePolicy, form: MileageForm, price?: MileagePrice) => ({
  date_from: form.date_from,
  ...(hasTwoDates(policy) ? { date_to: form.date_to } : {}),
  ...(hasTwoPlaces(policy) ? { travel_from: form.travel_from } : {}),
  travel_to: form.travel_to,
  expense_value_mileage_id: vehicleOf(policy, form)?.id,
  distance: form.distance,
  distance_unit_id: policy.expense_distance_unit[0]?.id,
  ...mileageAmounts(policy, form, price),
})
