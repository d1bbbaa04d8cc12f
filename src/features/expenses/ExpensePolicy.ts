import { flag, id, list, number, record, text, type ValueOf } from '../../api/readers'
import { rate } from './amounts'
import { policyCurrency } from './Currency'
import { generation } from './generations'
import { mileageVehicle } from './mileage/MileageVehicle'

/** An expense type, with the rules of its claims. */
export const expensePolicy = record({
  company_expense_policy_id: id,
  display_name: text,
  policy_description: text,
  /** A `ClaimCategory`. */
  expense_category_id: number,
  currencies: list(policyCurrency),
  /** Text fields that the company adds to the claims. */
  extra_fields: list(record({ name: text, is_required: flag })),
  /** A claim can be linked to an approved travel request. */
  tag_travel_request: flag,
  /** It has to be. */
  require_travel_request: flag,
  required_receipt_number: flag,
  required_merchant_name: flag,
  required_description: flag,
  required_attachment: flag,

  // Mileage and allowance
  /** 2: from one place to another. */
  travel_location: number,

  // Mileage
  /** 2: from one day to another. */
  travel_date: number,
  vehicles: list(mileageVehicle),
  /** Rates hold from one day to another, in place of distance bands. */
  is_dynamic_mileage: flag,
  include_parking: flag,
  include_toll: flag,
  expense_distance_unit: list(record({ id })),

  // Allowance
  /** 2: per night. */
  allowance_type: number,
  /** Per day or night. */
  rate,
  currency_rates: list(record({ currency_id: id, default_entitled: rate })),
  /** The sum is only a limit; the claimant says how much it was. */
  shadow_limit: flag,

  /** The most that can be claimed with a receipt on an earlier form, as the company has written it. */
  default_entitled: text,

  /** The forms on which it is claimed. */
  generation,
})

export type ExpensePolicy = ValueOf<typeof expensePolicy>

/** A claim can be linked to a travel request, or has to be. */
export const hasTravelRequest = ({ tag_travel_request, require_travel_request }: ExpensePolicy): boolean =>
  tag_travel_request || require_travel_request

export const hasTwoPlaces = ({ travel_location }: ExpensePolicy): boolean => travel_location === 2

export const hasTwoDates = ({ travel_date }: ExpensePolicy): boolean => travel_date === 2
