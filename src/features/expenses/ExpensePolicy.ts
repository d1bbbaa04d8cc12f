import { type Flag, type Id, isOn, isSame } from '../../api/byValue'
import { recordFrom } from '../../api/replyShapes'
import type { PolicyCurrency } from './Currency'
import { type MileageVehicle, readVehicle } from './mileage/MileageVehicle'

/** A text field that the company adds to the claims of a policy. */
interface ExtraField {
  name: string
  is_required?: Flag
}

/** An expense type, with the rules of its claims. */
export interface ExpensePolicy {
  company_expense_policy_id: Id
  display_name: string
  policy_description?: string | null
  /** "Generic", "Mileage" or "Allowance" */
  expense_type: string
  /** The same as a number: 1, 2 or 3. */
  expense_category_id: Id
  currencies: PolicyCurrency[]
  extra_fields: ExtraField[]
  /** A claim can be linked to an approved travel request. */
  tag_travel_request?: Flag
  /** It has to be. */
  require_travel_request?: Flag
  required_receipt_number?: Flag
  required_merchant_name?: Flag
  required_description?: Flag
  required_attachment?: Flag

  // Mileage and allowance
  /** 2: from one place to another. */
  travel_location?: Id

  // Mileage
  /** 2: from one day to another. */
  travel_date?: Id
  vehicles: MileageVehicle[]
  /** Rates hold from one day to another, in place of distance bands. */
  is_dynamic_mileage?: Flag
  include_parking?: Flag
  include_toll?: Flag
  expense_distance_unit: { id: Id }[]

  // Allowance
  /** 2: per night. */
  allowance_type?: Id
  /** Per day or night. */
  rate?: number | string
  currency_rates: { currency_id: Id; default_entitled: number | string }[]
  /** The sum is only a limit; the claimant says how much it was. */
  shadow_limit?: Flag

  /**
   * It is claimed on an earlier form: the rules of the amounts are stricter, and the tax isn't asked for. The first of all
   * takes a single photo and keeps no drafts.
   */
  earlier?: 'full' | 'first'
  /** The most that can be claimed there with a receipt. */
  default_entitled?: number | string | null
}

export function readPolicy(data: unknown): ExpensePolicy {
  const policy = recordFrom<ExpensePolicy>(data, {
    currencies: [],
    extra_fields: [],
    vehicles: [],
    expense_distance_unit: [],
    currency_rates: [],
  })
  return { ...policy, vehicles: policy.vehicles.map(readVehicle) }
}

/** A claim can be linked to a travel request, or has to be. */
export const hasTravelRequest = ({ tag_travel_request, require_travel_request }: ExpensePolicy): boolean =>
  isOn(tag_travel_request) || isOn(require_travel_request)

export const hasTwoPlaces = ({ travel_location }: ExpensePolicy): boolean => isSame(travel_location, 2)

export const hasTwoDates = ({ travel_date }: ExpensePolicy): boolean => isSame(travel_date, 2)
