import type { Flag, Id } from '../../../api/byValue'
import { recordFrom } from '../../../api/replyShapes'
import { type ExpenseClaim, readClaim } from './ExpenseClaim'

/** Claims that are decided as a whole. */
export interface ExpenseGroup {
  request_code: string
  status: number
  expense_requests: ExpenseClaim[]
  /** Only for an approver, as in a single claim. */
  company_approval_routing_request_id?: Id
  is_editable?: Flag
}

export function readGroup(data: unknown): ExpenseGroup {
  const group = recordFrom<ExpenseGroup>(data, { expense_requests: [] })
  return { ...group, expense_requests: group.expense_requests.map(readClaim) }
}
