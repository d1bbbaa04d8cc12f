import { type Flag, type Id, isOn } from '../../../api/byValue'
import { recordFrom } from '../../../api/replyShapes'
import type { StoredAttachment } from '../../../ui/StoredAttachments'
import type { EnteredField } from '../claim/ClaimForm'
import { type Currency, getCurrency, type PolicyCurrency } from '../Currency'
import { type MileageVehicle, readVehicle } from '../mileage/MileageVehicle'

/** An approver's part in the decision. Its fields have other names than those of an `Approval`. */
interface RouteStep {
  user_name?: string | null
  status: number
  /** The approver's account was closed. */
  is_vacant?: Flag
  on_behalf_by?: string | null
  approval_remarks?: string | null
  company_position_name?: string | null
  company_name?: string | null
  updated_at?: string | null
}

/** A claim in full. */
export interface ExpenseClaim {
  user_expense_request_id?: Id
  display_name: string
  company_expense_policy_id: Id
  /** 1 generic, 2 mileage, 3 allowance */
  expense_category_id?: Id
  request_code: string
  status: number
  user?: { name?: string; employee_number?: string }
  company_name?: string | null
  created_at?: string | null
  /** The claim's own; its first one is meant. */
  currency: Currency[]
  /** Those of the policy, the claim's marked as selected. */
  available_currencies: PolicyCurrency[]
  /** Null where nobody was asked. */
  is_sst?: Flag
  receipt_number?: string | null
  merchant_name?: string | null
  description?: string | null
  /** What an approver has said. */
  remarks?: string | null
  extra_fields: EnteredField[]
  attachments: StoredAttachment[]
  travel_request_code?: string | null
  approvals: RouteStep[]
  /** Who submitted it in the claimant's place. */
  request_by?: string | null
  is_rejected_by_admin?: Flag
  is_within_deadline?: Flag

  /** Only for an approver: what is decided, and whether the approver may do so now. */
  company_approval_routing_request_id?: Id
  is_editable?: Flag
  /** Part of a group, which is decided as a whole. */
  is_child?: Flag

  // With a receipt
  receipt_date?: string | null
  expense_total_amount?: number | string

  // Mileage and allowance
  travel_from?: string | null
  travel_to?: string | null
  /** "2024-03-01" */
  date_from?: string | null
  date_to?: string | null
  total_amount?: number | string

  // Mileage
  vehicle?: MileageVehicle | null
  is_dynamic_mileage?: Flag
  distance?: number | string
  distance_unit?: string
  sub_total?: number | string
  toll_amount?: number | string
  parking_amount?: number | string

  // Allowance
  travel_request_id?: Id | null
  /** In days or nights. */
  duration?: number | string
  day_rate?: number | string
}

export function readClaim(data: unknown): ExpenseClaim {
  const claim = recordFrom<ExpenseClaim>(data, {
    currency: [],
    available_currencies: [],
    extra_fields: [],
    attachments: [],
    approvals: [],
  })
  return { ...claim, vehicle: claim.vehicle && readVehicle(claim.vehicle) }
}

/** The claim's own, even where its policy has given it up and would start with another. */
export function currencyOf({ currency: [own], available_currencies }: ExpenseClaim): Currency | undefined {
  const listed = available_currencies.find(({ currency }) => currency.code === own?.code)
  return listed?.currency ?? own ?? getCurrency(available_currencies)
}

export const isPastDue = ({ is_within_deadline }: Pick<ExpenseClaim, 'is_within_deadline'>): boolean =>
  !isOn(is_within_deadline ?? true)
