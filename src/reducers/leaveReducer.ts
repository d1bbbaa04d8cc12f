/*
 * Keeps leave balances, workdays and holidays, lists of leave requests, and how applying,
 * approving, withdrawing or cancelling went. Several requests write to the same field: both
 * summaries go to transactionSummary, and the details and the special balance both go to
 * leaveBalanceDetail. The later reply replaces the earlier one, so a screen has to load its own
 * data before it relies on such a field.
 */
import { fromData } from './replyFields'
import { data, noOutcome, noPage, outcome, page } from './rules'
import { slice } from './slice'

const initial = {
  ...noPage,
  ...noOutcome,
  leaveTypeList: [] as unknown,
  workdays: [] as unknown,
  holidays: [] as unknown,
  utilised: [] as unknown,
  workdaysDetailed: [] as unknown,
  /** The own, the team's or the withdrawn requests, or those of one leave: the list that was loaded last. */
  leaveRequestList: [] as unknown,
  leaveRequestListMessage: '',
  transactionSummary: {} as unknown,
  leaveBalanceDetail: {} as unknown,
  directReportLeavePolicies: {} as unknown,
  directReportLeaveBalances: {} as unknown,
  // No reply fills these.
  leaveApprovalRequests: [] as unknown,
  leaveRequestTransaction: [] as unknown,
  leaveWithdrawnTransaction: [] as unknown,
  leaveApprovalRequestSummary: {} as unknown,
  successMsg: '',
}

/**
 * Paging details and message are replaced together with the list: `{ data: [9], message: 'End' }`
 * gives the list [9], the message 'End' and empty paging details.
 */
const requestList = { success: page<typeof initial>('leaveRequestList', 'leaveRequestListMessage') }

export const leaveReducer = slice(initial, {
  USER_GET_LEAVE_BALANCES: data('leaveTypeList'),
  USER_GET_WORKDAYSANDHOLIDAYS: {
    // One reply brings all four parts; a part that it lacks comes out as undefined, not as the
    // initial empty list.
    success: (action) => ({
      workdays: fromData(action, 'workdays'),
      holidays: fromData(action, 'holidays'),
      utilised: fromData(action, 'utilised'),
      workdaysDetailed: fromData(action, 'workdays_detailed'),
    }),
  },
  USER_APPLY_LEAVES: outcome,
  USER_POST_APPLY_REPLACEMENT_LEAVE: outcome,
  USER_GET_LEAVES_TRANSACTION: requestList,
  USER_GET_LEAVE_APPROVAL_REQUESTS: requestList,
  USER_GET_WITHDRAWN_TRANSACTION: requestList,
  USER_GET_LEAVES_TRANSACTION_SUMMARY: data('transactionSummary'),
  USER_GET_LEAVE_APPROVAL_REQUEST_SUMMARY: data('transactionSummary'),
  USER_GET_LEAVE_DETAILS: data('leaveBalanceDetail'),
  USER_GET_SPECIAL_LEAVE_BALANCE: data('leaveBalanceDetail'),
  USER_GET_DIRECT_REPORT_LEAVE_POLICIES: data('directReportLeavePolicies'),
  USER_GET_DIRECT_REPORT_LEAVE_BALANCES: data('directReportLeaveBalances'),
  USER_POST_APPROVEREJECT_LEAVE_REQUEST: outcome,
  USER_WITHDRAW_LEAVE_TRANSACTION: outcome,
  USER_POST_CANCEL_LEAVE_REQUEST: {
    success: outcome.success,
    // The reason is the `message` even when there is `data`: with 'E17' as data and 'Too late' as
    // message, errorMsg is 'Too late'.
    fail: ({ response }) => ({ error: true, errorMsg: response?.message }),
  },
  LEAVE_GET_IN_PROGRESS_REQUEST: { success: outcome.success },
  LEAVE_GET_LEAVE_REQUEST: { success: (action) => ({ error: false, leaveRequestList: fromData(action) }) },
})
