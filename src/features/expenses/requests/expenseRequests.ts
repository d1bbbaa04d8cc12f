import { expensesActionExecute } from '../../../actions/expenses'
import { flag, id, maybe, moment, number, record, text, type ValueOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { listedRequest, type RequestFeature } from '../../../requests/RequestFeature'
import { isTeam, isWithdrawn, type RequestListContext } from '../../../requests/RequestListContext'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withDetail } from '../../../requests/withDetail'
import { expenseStatus, RequestStatus } from '../../../ui/requestStatus'
import { money, sum } from '../amounts'
import { claimSummaryOf } from './claimSummaryOf'
import { isPastDue } from './ExpenseClaim'
import { expenseEvents } from './expenseEvents'

/** A claim as the lists have it. Some fields have other names for its owner than for an approver. */
export const expenseRequestItem = record({
  ...listedRequest,
  /** A `ClaimCategory`. */
  expense_category_id: number,
  is_group_expense: flag,
  total_amount: sum,
  /** To an approver it says how they have decided, while others may still have to. */
  status: number,
  is_within_deadline: maybe(flag),
  /** Whose decision is awaited. */
  approval_pending: record({ name: text }),

  // For its owner
  user_expense_request_id: id,
  /** The policy's, or the group's. */
  display_name: text,
  request_code: text,
  /** "MYR" */
  currency: text,
  /** The same as the total, which some claims lack. */
  expense_total_amount: sum,
  created_at: moment,
  deleted_at: moment,

  // For an approver
  expense_request_id: id,
  employee_name: text,
  employee_number: text,
  expense_display_name: text,
  expense_request_code: text,
  currency_code: text,
  request_date: moment,
})
export type ExpenseRequestItem = ValueOf<typeof expenseRequestItem>

const idOf = (item: ExpenseRequestItem) => item.expense_request_id || item.user_expense_request_id

/** What a claim of the user comes to. */
export const totalOf = (item: ExpenseRequestItem) => item.total_amount || item.expense_total_amount

const ownRow = (item: ExpenseRequestItem) => ({
  heading: item.display_name,
  subHeading: item.request_code,
  leftValue: money({ code: item.currency }, totalOf(item)),
  timeStamp: item.created_at,
})

const approvalRow = (item: ExpenseRequestItem) => ({
  heading: withDetail(item.employee_name, item.employee_number),
  subHeading: withDetail(item.expense_display_name, item.expense_request_code),
  leftValue: money({ code: item.currency_code }, item.total_amount),
  timeStamp: item.request_date,
})

export function rowOf(item: ExpenseRequestItem, context: RequestListContext<'expense'>): RequestSummaryLine {
  const { is_editable, approval_pending } = item
  // A withdrawn claim may keep the status that it had.
  const request_status = isWithdrawn(context) ? undefined : is_editable ? RequestStatus.pending : item.status
  return {
    ...(isTeam(context) ? approvalRow(item) : ownRow(item)),
    displayIcon: isPastDue(item),
    request_status,
    approvalPending: request_status === RequestStatus.pending && approval_pending.name ? approval_pending : undefined,
  }
}

/** What is particular to claims in the lists of requests. */
export const expenseRequests: RequestFeature<'expense', ExpenseRequestItem, 'post_bulk_approve'> = {
  controller: expensesActionExecute,
  item: expenseRequestItem,
  filters: expenseStatus,
  statusOf: ({ status }) => status,
  statusesUnder: (filter) => [filter],
  searchKey: 'search',
  textsOf: ({ request_code, display_name }) => [request_code, display_name],
  idOf,
  toRow: rowOf,
  open(item, expense_request_type) {
    const summary = claimSummaryOf(item.expense_category_id, item.is_group_expense)
    if (summary) open(summary, { requestId: idOf(item), expense_request_type })
  },
  dates: { limitDate: 45 },
  report: { isExpense: true },
  bulk: {
    api: 'post_bulk_approve',
    question: 'expense.expense_form_labels.approve_request',
    success: 'expense.expense_form_labels.approve_request_success',
  },
  firebase: (context) => {
    const { listScreen, listOpened } = expenseEvents(context)
    return { sceneName: listScreen, className: 'ExpensesScreen', logEvent: listOpened }
  },
  events: expenseEvents,
}
