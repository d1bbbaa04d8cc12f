import { expensesActionExecute } from '../../../actions/expenses'
import { type Flag, type Id, isOn } from '../../../api/byValue'
import { open } from '../../../platform/navigation'
import type { ListedRequest, RequestFeature } from '../../../requests/RequestFeature'
import type { RequestListContext } from '../../../requests/RequestListContext'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withDetail } from '../../../requests/withDetail'
import { expenseStatus, RequestStatus } from '../../../ui/requestStatus'
import { money } from '../amounts'
import { claimSummaryOf } from './claimSummaryOf'
import { isPastDue } from './ExpenseClaim'
import { expenseEvents } from './expenseEvents'

interface Listed extends ListedRequest {
  expense_category_id: Id
  is_group_expense?: Flag
  total_amount: number | string
  status: number
  is_within_deadline?: Flag
  /** Whose decision is awaited. */
  approval_pending?: { name: string } | null
}

interface OwnItem extends Listed {
  user_expense_request_id: Id
  /** The policy's, or the group's. */
  display_name: string
  request_code: string
  /** "MYR" */
  currency: string
  created_at: string
}

/** `status` says how this approver has decided, while others may still have to. */
interface ApprovalItem extends Listed {
  company_approval_routing_request_id: Id
  expense_request_id: Id
  employee_name: string
  employee_number: string
  expense_display_name: string
  expense_request_code: string
  currency_code: string
  request_date: string
}

/** A claim as its owner's list has it, or as the list of an approver does. */
export type ExpenseRequestItem = OwnItem | ApprovalItem

const idOf = (item: ExpenseRequestItem): Id =>
  'expense_request_id' in item ? item.expense_request_id : item.user_expense_request_id

const ownRow = (item: OwnItem) => ({
  heading: item.display_name,
  subHeading: item.request_code,
  leftValue: money({ code: item.currency }, item.total_amount),
  timeStamp: item.created_at,
})

const approvalRow = (item: ApprovalItem) => ({
  heading: withDetail(item.employee_name, item.employee_number),
  subHeading: withDetail(item.expense_display_name, item.expense_request_code),
  leftValue: money({ code: item.currency_code }, item.total_amount),
  timeStamp: item.request_date,
})

export function rowOf(item: ExpenseRequestItem, { isWithdrawn }: RequestListContext<'expense'>): RequestSummaryLine {
  const { status, is_editable, approval_pending } = item
  return {
    ...('expense_request_id' in item ? approvalRow(item) : ownRow(item)),
    displayIcon: isPastDue(item),
    request_status: isWithdrawn ? null : isOn(is_editable) ? RequestStatus.pending : status,
    approvalPending: status === RequestStatus.pending && approval_pending?.name ? approval_pending : null,
  }
}

/** What is particular to claims in the lists of requests. */
export const expenseRequests: RequestFeature<'expense', ExpenseRequestItem, 'post_bulk_approve'> = {
  controller: expensesActionExecute,
  filters: expenseStatus,
  statusOf: ({ status }) => status,
  statusesUnder: (filter) => [filter],
  searchKey: 'search',
  textsOf: (item) => ('expense_request_id' in item ? [] : [item.request_code, item.display_name]),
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
