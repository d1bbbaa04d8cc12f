import { day, flag, id, list, maybe, number, type Read, record, type RecordOf, text } from '../../api/readers'
import { type ManagerDetails, managerQuery } from '../../requests/ManagerDetails'
import { t } from '../../texts/translator'

/** A policy may hold others, which is why its type is named below. */
const policies: Read<LeavePolicy[]> = (value) => list(leavePolicy)(value)

/** What every record holds that stands for a leave policy with somebody's balance. */
export const policyFields = {
  /** An ordinary policy, or a kind of special leave. */
  company_leave_policy_id: id,
  company_leave_special_policy_id: id,
  company_leave_replacement_policy_id: id,
  display_name: text,
  /** Days left; of a replacement policy with a limit, the credit so far. */
  balance: number,
  entitled: number,
  /** Together they may hide the balance: see `isBalanceHidden`. */
  is_limit: flag,
  has_limit: maybe(flag),
  show_limit_to_employee: maybe(flag),
  /** The most credit that a replacement policy gives. */
  limit: number,
  /** Whether rows say how many days are left. */
  show_entitlement_to_employee: flag,
  /** A group of policies that share its days. */
  is_special_policy: flag,
  leave_policies: policies,
  /** Asks for credit for days worked on days off. */
  is_replacement_policy: flag,
  /** Credit that is used up before the days of the policy. */
  replacement_credit_balance: number,
  allow_half_day: flag,
  /** 1: only working days count. */
  count_day_as: number,
  /** The leave always takes so many days in a row. */
  consecutive_days: number,
  /** The earliest day; of emergency leave, the first one that needs no warning. */
  start_apply_date: day,
  emergency_leave: flag,
  /** Where further days come from once the balance is used up, in this order. */
  subLeaves: policies,
  /** The most days of one request. */
  leave_count: number,
  /** Half days need the time from when until when. */
  required_time: flag,
  required_attachment: flag,
  required_description: flag,
}
export interface LeavePolicy extends RecordOf<typeof policyFields> {}
export const leavePolicy: Read<LeavePolicy> = record(policyFields)

const requested = record({ request_type: number, leave_policy_details: record({}) })

/** The policy of a request, which stands for it when the request is sent again. A policy itself stays as it is. */
export const requestedPolicy: Read<LeavePolicy> = (value) => {
  const request = requested(value)
  // What the request leaves out, or gives as 0, is taken from the policy's own record.
  const own = Object.entries(request).filter(([, said]) => number(said) ?? said)
  const policy = leavePolicy({ ...request, ...request.leave_policy_details, ...Object.fromEntries(own) })
  return request.request_type === 3 ? { ...policy, is_replacement_policy: true } : policy
}

export const isBalanceHidden = ({ is_limit, has_limit, show_limit_to_employee }: LeavePolicy): boolean =>
  is_limit && (has_limit === false || (has_limit === true && show_limit_to_employee === false))

/** Tells policies apart, whatever kind of identifier they have. */
export function policyKey(policy: LeavePolicy): string {
  if (policy.company_leave_replacement_policy_id) return `replacement ${policy.company_leave_replacement_policy_id}`
  if (policy.is_special_policy) return `special ${policy.company_leave_special_policy_id}`
  return `leave ${policy.company_leave_policy_id}`
}

/** The policy of that key, also where it is a kind of special leave. */
export const findPolicy = (policies: LeavePolicy[], key: string): LeavePolicy | undefined =>
  policies.flatMap((one) => [one, ...one.leave_policies]).find((one) => policyKey(one) === key)

/** "Day" for exactly one, else "Days". */
export const dayWord = (count: number): string => t('common.day', { count })

/** "7.5 days", "1 day". */
export const daysText = (count: number): string => `${count} ${dayWord(count).toLowerCase()}`

/** Asks for the balances of all policies, or of those that an incomplete leave can be applied for with. */
export const balancesQuery = (manager?: ManagerDetails, isIncomplete = false): string =>
  `${isIncomplete ? 'is_in_progress_policies' : 'all_policies'}=1${managerQuery(manager)}`
