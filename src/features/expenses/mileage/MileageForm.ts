import { day, id, maybe, type Read, record, text, type ValueOf } from '../../../api/readers'
import { amount, sum } from '../amounts'
import { claimDrafts } from '../claim/claimDrafts'
import { claimFields, initialClaim } from '../claim/ClaimForm'
import { type EnteredBefore, enteredBefore, tripBefore } from '../claim/enteredBefore'
import type { ExpensePolicy } from '../ExpensePolicy'

/** In kilometres: "250.5" */
const distance: Read<string> = (value) => sum(value).toFixed(1)

/** What the form of a mileage claim holds. Its price isn't part of it: that is worked out from the rates. */
const mileageForm = record({
  ...claimFields,
  /** Only where the policy asks for two places. */
  travel_from: text,
  travel_to: text,
  date_from: day,
  /** Only where the policy asks for two dates. */
  date_to: day,
  vehicle_type_id: maybe(id),
  distance,
  parking_amount: amount,
  toll_amount: amount,
})
export type MileageForm = ValueOf<typeof mileageForm>

export const mileageDrafts = claimDrafts('MileageExpenseSchema', mileageForm)

export const mileageEnteredBefore: EnteredBefore<MileageForm> = (claim, policy, offered) => ({
  ...enteredBefore(claim),
  selectedTravelRequest: tripBefore(claim, policy, offered),
  travel_from: claim.travel_from,
  travel_to: claim.travel_to,
  date_from: day(claim.date_from),
  date_to: day(claim.date_to),
  vehicle_type_id: claim.vehicle?.id,
  distance: distance(claim.distance),
  parking_amount: amount(claim.parking_amount),
  toll_amount: amount(claim.toll_amount),
})

/** A new claim starts with the first vehicle; one that was begun or sent before keeps its own. */
export const initialMileage = (
  policy: ExpensePolicy,
  entered: Partial<MileageForm> = { vehicle_type_id: policy.vehicles[0]?.id },
): MileageForm => initialClaim(policy, mileageForm(entered))
