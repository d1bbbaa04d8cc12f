import { flag, id, list, maybe, number, record, text, type ValueOf } from '../../../api/readers'
import { expenseClaim } from './ExpenseClaim'

/** Claims that are decided as a whole. */
export const expenseGroup = record({
  request_code: text,
  status: number,
  expense_requests: list(expenseClaim),
  /** Only for an approver, as in a single claim. */
  company_approval_routing_request_id: id,
  is_editable: maybe(flag),
})
export type ExpenseGroup = ValueOf<typeof expenseGroup>
