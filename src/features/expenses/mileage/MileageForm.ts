import type { Id } from '../../../api/byValue'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { claimDrafts } from '../claim/claimDrafts'
import { type ClaimForm, initialClaim } from '../claim/ClaimForm'
import { enteredBefore } from '../claim/enteredBefore'
import type { ExpensePolicy } from '../ExpensePolicy'
import type { ExpenseClaim } from '../requests/ExpenseClaim'

/** What the form of a mileage claim holds. Its price isn't part of it: that is worked out from the rates. */
export interface MileageForm extends ClaimForm {
  /** Only where the policy asks for two places. */
  travel_from: string
  travel_to: string
  /** "2024-03-05" */
  date_from: string
  /** Only where the policy asks for two dates. */
  date_to: string
  vehicle_type_id?: Id
  /** In kilometres: "250.5" */
  distance: string
  /** "5.00" */
  parking_amount: string
  toll_amount: string
}

export const mileageDrafts = claimDrafts<MileageForm>('MileageExpenseSchema')

const amount = (value: number | string | undefined, decimals = 2) => Number(value ?? 0).toFixed(decimals)

export const mileageEnteredBefore = (claim: ExpenseClaim): Partial<MileageForm> => ({
  ...enteredBefore(claim),
  travel_from: claim.travel_from ?? '',
  travel_to: claim.travel_to ?? '',
  date_from: convertApiDateTime(claim.date_from, 'YYYY-MM-DD'),
  date_to: convertApiDateTime(claim.date_to, 'YYYY-MM-DD'),
  vehicle_type_id: claim.vehicle?.id,
  distance: amount(claim.distance, 1),
  parking_amount: amount(claim.parking_amount),
  toll_amount: amount(claim.toll_amount),
})

/** A new claim starts with the first vehicle; one that was begun or sent before keeps its own. */
export function initialMileage(policy: ExpensePolicy, entered?: Partial<MileageForm>): MileageForm {
  return {
    travel_from: '',
    travel_to: '',
    date_from: '',
    date_to: '',
    vehicle_type_id: entered ? undefined : policy.vehicles[0]?.id,
    distance: '0.0',
    parking_amount: '0.00',
    toll_amount: '0.00',
    ...entered,
    ...initialClaim(policy, entered),
  }
}
