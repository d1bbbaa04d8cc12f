import { day, flag, id, list, maybe, moment, number, type Read, record, text, type ValueOf } from '../../../api/readers'
import { storedAttachments } from '../../../ui/StoredAttachment'
import { sum } from '../amounts'
import { enteredField } from '../claim/ClaimForm'
import { type Currency, currency, getCurrency, policyCurrency } from '../Currency'
import { mileageVehicle } from '../mileage/MileageVehicle'

/** An approver's part in the decision. Its fields have other names than those of an `Approval`. */
const routeStep = record({
  user_name: text,
  status: number,
  /** The approver's account was closed. */
  is_vacant: flag,
  on_behalf_by: text,
  approval_remarks: text,
  company_position_name: text,
  company_name: text,
  updated_at: moment,
})

/** What was left empty is "", what wasn't asked for undefined. */
const answer: Read<string | undefined> = (value) => (value === null || value === undefined ? undefined : text(value))

/** A claim in full. */
export const expenseClaim = record({
  user_expense_request_id: id,
  display_name: text,
  company_expense_policy_id: id,
  /** A `ClaimCategory`. */
  expense_category_id: number,
  request_code: text,
  status: number,
  user: record({ name: text, employee_number: text }),
  company_name: text,
  created_at: moment,
  /** The claim's own; its first one is meant. */
  currency: list(currency),
  /** Those of the policy, the claim's marked as selected. */
  available_currencies: list(policyCurrency),
  /** Undefined where nobody was asked. */
  is_sst: maybe(flag),
  receipt_number: answer,
  merchant_name: answer,
  description: text,
  /** What an approver has said. */
  remarks: text,
  extra_fields: list(enteredField),
  attachments: storedAttachments,
  travel_request_code: text,
  approvals: list(routeStep),
  /** Who submitted it in the claimant's place. */
  request_by: text,
  is_rejected_by_admin: flag,
  is_within_deadline: maybe(flag),

  /** Only for an approver: what is decided, and whether the approver may do so now. */
  company_approval_routing_request_id: id,
  is_editable: flag,
  /** Part of a group, which is decided as a whole. A claim that doesn't name the field may be one, too. */
  is_child: (value): boolean => value === undefined || flag(value),

  // With a receipt
  receipt_date: day,
  expense_total_amount: sum,

  // Mileage and allowance
  travel_from: text,
  travel_to: text,
  /** As the server writes it. */
  date_from: text,
  date_to: text,
  total_amount: sum,

  // Mileage
  vehicle: maybe(mileageVehicle),
  is_dynamic_mileage: flag,
  distance: sum,
  distance_unit: text,
  sub_total: sum,
  toll_amount: sum,
  parking_amount: sum,

  // Allowance
  travel_request_id: id,
  /** In days or nights. */
  duration: sum,
  day_rate: text,
})
export type ExpenseClaim = ValueOf<typeof expenseClaim>

/** The claim's own, even where its policy has given it up and would start with another. */
export function currencyOf({ currency: [own], available_currencies }: ExpenseClaim): Currency | undefined {
  const listed = available_currencies.find(({ currency: { code } }) => code === own?.code)
  return listed?.currency ?? own ?? getCurrency(available_currencies)
}

/** Where the server doesn't say, it came in time. */
export const isPastDue = ({ is_within_deadline }: Pick<ExpenseClaim, 'is_within_deadline'>): boolean =>
  is_within_deadline === false
