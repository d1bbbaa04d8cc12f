import { nextId } from '../../nextId'
import type { StaffRequest } from '../../requests/requestModule'
import type { FileRecord } from '../../uploads'
import type { Trip } from '../travel/Trip'
import type { Currency } from './money'
import type { Policy } from './policies'

/** After the approvers, whoever pays may hold a claim back, or has paid it. */
export const ON_HOLD = 2
export const PROCESSED = 3

/** What a receipt, a journey or a stay comes to. */
export interface Cost {
  currency: Currency
  /** In cents. */
  total: number
  /** The day that counts for the due date. */
  date: string
  /** What only its kind of policy asks for, by the names under which the application knows it. */
  fields: object
}

export interface Expense extends Cost {
  id: number
  policy: Policy
  isSst: boolean
  receiptNumber: string
  merchantName: string
  description: string
  /** In the order of the policy's. */
  extraValues: string[]
  attachments: FileRecord[]
  /** The approved trip that it belongs to. */
  trip?: Trip
}

/** What somebody wants back: one expense, or a group of them that is decided as a whole. */
export interface Claim extends StaffRequest {
  expenses: [Expense, ...Expense[]]
  /** Only groups have one. */
  groupName?: string
  /** One of a group, seen by itself. */
  isMember?: boolean
  /** By Human Resources, after the approvers. */
  isRejectedByAdmin?: boolean
}

export interface Expenses {
  claims: Claim[]
}

/** The members of a group have numbers of their own, far from those of the claims. */
const MEMBERS = 100_000

export const memberId = (claimId: number, index: number): number => MEMBERS + claimId * 100 + index + 1

/** What belongs to a group, as claims of their own: to be read and withdrawn, not to be decided on. */
export const membersOf = (claim: Claim): Claim[] =>
  (claim.groupName ? claim.expenses : []).map((expense) => ({
    ...claim,
    id: expense.id,
    expenses: [expense],
    groupName: undefined,
    isMember: true,
  }))

/** What was withdrawn from a group goes on as a claim of its own; with the last one, that is all that is left of it. */
export function leaveGroup({ claims }: Expenses, member: Claim) {
  const [expense] = member.expenses
  const group = claims.find(({ expenses }) => expenses.includes(expense))
  if (!group) return
  const alone = { ...member, isMember: false, approvals: member.approvals.map((approval) => ({ ...approval })) }
  const [first, ...others] = group.expenses.filter((other) => other !== expense)
  if (first) {
    group.expenses = [first, ...others]
    claims.push({ ...alone, id: nextId(claims) })
  } else {
    Object.assign(group, alone, { id: group.id })
  }
}
