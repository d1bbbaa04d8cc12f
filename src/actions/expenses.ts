/*
 * Turns action names for expense policies, requests, approvals and reports into calls under
 * `v1/users/expenses/`, whose answers reach the store under the operation's name. The parameters
 * fill the placeholders of the path and, in every call but a GET, are the body too. A third entry
 * `'data'` takes the reason of a refusal from that field first; without it, only `message` is
 * read.
 */
import { createController } from '../api/createController'

/**
 * After a slash, `{{queryString}}` is a piece of the path: "12" makes `get_request_detail` call
 * `requests/12`. Both actions on `show-withdrawn` share a route, and only their operations keep
 * the answers apart in the store. `clear_expenses_approval_request` has no route, so it dispatches
 * its type and sends nothing.
 */
export const expensesActionExecute = createController('v1/users/expenses/', {
  get_policies: ['EXPENSES_GET_POLICIES', 'GET company-expense-policies?{{queryString}}'],
  get_requests: ['EXPENSES_GET_REQUESTS', 'GET requests?{{queryString}}'],
  get_request_detail: ['EXPENSES_GET_REQUEST_DETAIL', 'GET requests/{{queryString}}'],
  get_withdrawn_request_detail: [
    'EXPENSES_GET_WITHDRAWN_REQUEST_DETAIL',
    'GET requests/show-withdrawn/{{queryString}}',
  ],
  post_create_request: ['EXPENSES_POST_CREATE_REQUEST', 'POST requests?{{queryString}}', 'data'],
  delete_request: ['EXPENSES_DELETE_REQUEST', 'DELETE requests/{{queryString}}', 'data'],
  get_expenses_approval_request: ['EXPENSES_GET_APPROVAL_REQUESTS', 'GET approval-requests?{{queryString}}'],
  get_expenses_approval_request_summary: [
    'EXPENSES_GET_APPROVAL_REQUEST_SUMMARY',
    'GET approval-requests/{{queryString}}',
  ],
  post_approve_reject_expense_request: [
    'EXPENSES_POST_APPROVE_REJECT_REQUEST',
    'POST approval-requests/{{id}}/approve-or-reject?{{queryString}}',
    'data',
  ],
  get_withdrawn_expense_request: ['EXPENSES_GET_WITHDRAWN_REQUESTS', 'GET requests/withdrawn/list?{{queryString}}'],
  get_withdrawn_expense_summary: [
    'EXPENSES_GET_WITHDRAWN_REQUEST_SUMMARY',
    'GET requests/show-withdrawn/{{queryString}}',
  ],
  post_bulk_approve: ['EXPENSES_POST_BULK_APPROVE', 'POST approval-requests/bulk-approve?{{queryString}}'],
  get_mileage_rate: [
    'EXPENSES_GET_DYNAMIC_MILEAGE_RATE',
    'GET company-expense-policies/dynamic-rate?{{queryString}}',
    'data',
  ],
  get_reportRequest: ['EXPENSES_GET_REPORT_REQUEST', 'GET user-expense-report-request?{{queryString}}'],
  get_reportRequestManager: ['EXPENSES_POST_REPORT_REQUEST_MANAGER', 'POST process-reports'],
  clear_expenses_approval_request: ['EXPENSES_CLEAR_APPROVAL_REQUESTS'],
})
