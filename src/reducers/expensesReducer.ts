/*
 * Adds the expense policies to the fields and rules of requestRules. The page rule given to it
 * puts a list into `requests` and its message into expenseRequestListMsg.
 */
import { requestFields, requestRules } from './requestRules'
import { data, page } from './rules'
import { slice } from './slice'

const initial = {
  ...requestFields,
  policies: null as unknown,
  expenseRequestListMsg: '',
  // No reply fills these.
  expensesApprovalRequests: [] as unknown,
  expensesWithdrawnRequests: [] as unknown,
  paginationMessage: '',
}

export const expensesReducer = slice(initial, {
  EXPENSES_GET_POLICIES: data('policies'),
  ...requestRules('EXPENSES', page<typeof initial>('requests', 'expenseRequestListMsg')),
})
