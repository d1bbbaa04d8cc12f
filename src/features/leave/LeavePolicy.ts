import type { Id } from '../../api/byValue'
import { type ManagerDetails, managerQuery } from '../../requests/ManagerDetails'
import { t } from '../../texts/translator'

type Flag = 0 | 1

/**
 * A leave policy with somebody's balance: of the user, of a direct report, or within a request. Flags may be missing,
 * and days may come as text: "7.50".
 */
export interface LeavePolicy {
  /** An ordinary policy, or a kind of special leave. */
  company_leave_policy_id?: Id
  company_leave_special_policy_id?: Id
  company_leave_replacement_policy_id?: Id
  display_name: string
  /** Days left; of a replacement policy with a limit, the credit so far. */
  balance?: number | string
  entitled?: number | string
  /** Together they may hide the balance: see `isBalanceHidden`. */
  is_limit?: Flag
  has_limit?: Flag
  show_limit_to_employee?: Flag
  /** The most credit that a replacement policy gives. */
  limit?: number | string
  /** Whether rows say how many days are left. */
  show_entitlement_to_employee?: Flag
  /** A group of policies that share its days. */
  is_special_policy?: Flag
  leave_policies?: LeavePolicy[]
  /** Asks for credit for days worked on days off. */
  is_replacement_policy?: Flag
  /** Credit that is used up before the days of the policy. */
  replacement_credit_balance?: number | string
  allow_half_day?: Flag
  /** 1: only working days count. */
  count_day_as?: number
  /** The leave always takes so many days in a row. */
  consecutive_days?: number | string | null
  /** The earliest day, "YYYY-MM-DD"; of emergency leave, the first one that needs no warning. */
  start_apply_date?: string | null
  emergency_leave?: Flag | boolean
  /** Where further days come from once the balance is used up, in this order. */
  subLeaves?: LeavePolicy[]
  /** The most days of one request. */
  leave_count?: number | string | null
  /** Half days need the time from when until when. */
  required_time?: Flag
  required_attachment?: Flag
  required_description?: Flag
}

export const isBalanceHidden = ({ is_limit, has_limit, show_limit_to_employee }: Partial<LeavePolicy>): boolean =>
  is_limit === 1 && (has_limit === 0 || (has_limit === 1 && show_limit_to_employee === 0))

/** Tells policies apart, whatever kind of identifier they have. */
export function policyKey(policy: LeavePolicy): string {
  if (policy.company_leave_replacement_policy_id) return `replacement ${policy.company_leave_replacement_policy_id}`
  if (policy.is_special_policy) return `special ${policy.company_leave_special_policy_id}`
  return `leave ${policy.company_leave_policy_id}`
}

/** "Day" for exactly one, else "Days". */
export const dayWord = (count: number | string | null | undefined): string => t('common.day', { count: Number(count) })

/** Without needless zeros: "7.5 days", "1 day". */
export const daysText = (count: number | string | null | undefined): string =>
  `${Number(count)} ${dayWord(count).toLowerCase()}`

/** Asks for the balances of all policies, or of those that an incomplete leave can be applied for with. */
export const balancesQuery = (manager?: ManagerDetails | null, isIncomplete = false): string =>
  `${isIncomplete ? 'is_in_progress_policies' : 'all_policies'}=1${managerQuery(manager)}`
