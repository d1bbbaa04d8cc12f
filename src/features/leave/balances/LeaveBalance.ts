import { list, maybe, number, record, text, type ValueOf } from '../../../api/readers'
import { policyFields } from '../LeavePolicy'

const line = {
  title: text,
  /** Days, or words: "3 days ahead". */
  value: text,
}
const balanceLine = record(line)
export type BalanceLine = ValueOf<typeof balanceLine>

/** A line that may say what its days are made up of. */
const balanceItem = record({ ...line, breakdown: list(balanceLine) })
export type BalanceItem = ValueOf<typeof balanceItem>

/** A part of the sum that leads to a balance, as the server words it. */
const balanceSection = record({
  /** "entitlement", "deduction", "balance", "limit" or another word. */
  type: text,
  title: text,
  /** Items that belong together stand in one group. */
  breakdown: list(list(balanceItem)),
  summary: maybe(balanceLine),
})
export type BalanceSection = ValueOf<typeof balanceSection>

/** A policy with the way in which its balance comes about. */
export const leaveBalance = record({ ...policyFields, detailed_breakdown: list(balanceSection) })
export type LeaveBalance = ValueOf<typeof leaveBalance>

const plainLine = record({ type: text, entitled: number, used: number })
export type PlainLine = ValueOf<typeof plainLine>

/** The same as the earlier screens show it: what adds to the balance, and what was taken from it. */
export const plainBalance = record({
  ...policyFields,
  entitlement_details: list(plainLine),
  utilisation_details: list(plainLine),
})
export type PlainBalance = ValueOf<typeof plainBalance>
