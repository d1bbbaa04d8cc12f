/*
 * Offers the calls for leave balances, applications, approvals, withdrawals and reports under
 * `v1/users/leaves/`. A caller picks an action by name and passes one parameters object, from
 * which the path is filled; calls other than GET send the same object as their body. Balances and
 * requests are read by GET, while applying, deciding and cancelling are POSTs. Where an entry ends
 * in `'data'`, a refusal is explained by that field, or by `message` if it holds no text.
 */
import { createController } from '../api/createController'

/**
 * `get_direct_report_leave_balances` has no `?` before `{{queryString}}`, so the caller must bring
 * it: `id` 7, `policyId` 3 and "?year=1" give `balances/direct-reports/7/3?year=1`. The other
 * routes with a query already hold the `?`. `get_withdrawLeaveRequest` is a GET, so its parameters
 * reach the server only through the path.
 */
export const leaveActionExecute = createController('v1/users/leaves/', {
  get_userLeaveBalances: ['USER_GET_LEAVE_BALANCES', 'GET balances?{{queryString}}'],
  get_specialLeaveBalance: ['USER_GET_SPECIAL_LEAVE_BALANCE', 'GET balances/special/{{id}}?{{queryString}}'],
  get_leaveBalanceDetails: ['USER_GET_LEAVE_DETAILS', 'GET balances/{{id}}?{{queryString}}'],
  get_workdaysAndHolidays: ['USER_GET_WORKDAYSANDHOLIDAYS', 'GET workandholidays?{{queryString}}'],
  post_applyLeaves: ['USER_APPLY_LEAVES', 'POST apply?{{queryString}}', 'data'],
  post_applyReplacementLeave: ['USER_POST_APPLY_REPLACEMENT_LEAVE', 'POST replacement/apply?{{queryString}}', 'data'],
  get_leaveRequestTransaction: ['USER_GET_LEAVES_TRANSACTION', 'GET requests?{{queryString}}'],
  get_leaveApprovalRequests: ['USER_GET_LEAVE_APPROVAL_REQUESTS', 'GET approval-requests?{{queryString}}'],
  get_withdrawnLeaveRequest: ['USER_GET_WITHDRAWN_TRANSACTION', 'GET requests/withdrawn?{{queryString}}'],
  get_leaveRequestSummary: ['USER_GET_LEAVES_TRANSACTION_SUMMARY', 'GET requests/{{queryString}}'],
  get_leaveApprovalRequestSummary: ['USER_GET_LEAVE_APPROVAL_REQUEST_SUMMARY', 'GET approval-requests/{{queryString}}'],
  post_approve_reject_leave: [
    'USER_POST_APPROVEREJECT_LEAVE_REQUEST',
    'POST approval-requests/{{id}}/approve-or-reject?{{queryString}}',
    'data',
  ],
  post_leaveBulkApprove: ['LEAVE_POST_BULK_APPROVE', 'POST approval-requests/bulk-approve?{{queryString}}'],
  post_cancelLeaveRequest: ['USER_POST_CANCEL_LEAVE_REQUEST', 'POST requests/{{id}}/cancel?{{queryString}}'],
  get_withdrawLeaveRequest: ['USER_WITHDRAW_LEAVE_TRANSACTION', 'GET requests/{{id}}/withdraw?{{queryString}}', 'data'],
  get_direct_report_leave_policies: [
    'USER_GET_DIRECT_REPORT_LEAVE_POLICIES',
    'GET balances/direct-reports/{{id}}?{{queryString}}',
  ],
  get_direct_report_leave_balances: [
    'USER_GET_DIRECT_REPORT_LEAVE_BALANCES',
    'GET balances/direct-reports/{{id}}/{{policyId}}{{queryString}}',
  ],
  get_getInProgressRequest: ['LEAVE_GET_IN_PROGRESS_REQUEST', 'GET requests/in-progress'],
  get_getLeaveRequest: ['LEAVE_GET_LEAVE_REQUEST', 'GET team/leave-requests?{{queryString}}'],
  post_getReportRequest: ['LEAVE_POST_REPORT_REQUEST', 'POST process-reports'],
})
