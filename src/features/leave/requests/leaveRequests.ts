/*
 * Tells the shared request list how to handle leave: how to read an item, filter and search it,
 * draw its row, open it and approve several at once. Items come in two shapes through one reader.
 * An owner's has the leave at its top level, an approver's has it under `details`, and the
 * presence of `details` decides which way a row is built. Cancellations travel in the same lists,
 * so status, heading and bulk question take them into account.
 */
import { leaveActionExecute } from '../../../actions/leave'
import type { Id } from '../../../api/byValue'
import { day, id, list, maybe, moment, number, record, text, type ValueOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { approverStatus } from '../../../requests/Approval'
import { listedRequest, type RequestFeature } from '../../../requests/RequestFeature'
import { isTeam } from '../../../requests/RequestListContext'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withCancellations } from '../../../requests/withCancellations'
import { withDetail } from '../../../requests/withDetail'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { RequestStatus, status } from '../../../ui/requestStatus'
import { type DayPart, dayPart } from '../LeaveDay'
import { leaveEvents } from './leaveEvents'

/**
 * Spread into the item itself and into its `details`, so that code can read dates, code and name
 * from `item.details ?? item` without asking whose list it is.
 */
const listedLeave = {
  /** The policy's. */
  display_name: text,
  request_code: text,
  date_start: day,
  /** A single day may have none. */
  date_end: day,
  request_status: number,
}

/** A request as its owner's list has it, or as the list of an approver does. */
export const leaveRequestItem = record({
  ...listedRequest,
  ...listedLeave,
  user_leave_request_id: id,
  cancellation: maybe(record({ status: number })),
  created_at: moment,
  updated_at: moment,
  withdrawn_at: moment,
  /** 2 when a cancellation is to be decided on. */
  request_type: number,
  /** How the approver decided, while the request may still wait for others. */
  status: number,
  approval_pending: maybe(record({ name: text })),
  /** What is asked for. Only an approver's item has it, which tells the two apart. */
  details: maybe(
    record({ ...listedLeave, user: record({ name: text }), details: list(record({ time_type: dayPart })) }),
  ),
})
export type LeaveRequestItem = ValueOf<typeof leaveRequestItem>
type Asked = NonNullable<LeaveRequestItem['details']>

const isCancellation = ({ request_type }: LeaveRequestItem) => request_type === 2

/** An owner's row may name the approval, too. */
const idOf = (item: LeaveRequestItem): Id =>
  item.user_leave_request_id || (item.company_approval_routing_request_id ?? '')

function ownRow({ display_name, request_code, request_status, cancellation }: LeaveRequestItem) {
  // The request's own withdrawal is tested first and leaves the row without a tag. After that a
  // cancellation's status goes before the request's, and `??` lets a pending one (0) count:
  // approved leave (1) with such a cancellation shows 0.
  return {
    heading: cancellation ? `${display_name} ${t('common.cancellation')}` : display_name,
    subHeading: request_code,
    request_status: request_status === RequestStatus.withdrawn ? undefined : (cancellation?.status ?? request_status),
  }
}

function approvalRow(item: LeaveRequestItem, asked: Asked) {
  const { status, is_editable, approval_pending } = item
  const { display_name, request_code, request_status, user, details } = asked
  // Approved by this user while the request as a whole is pending: the row then names the next
  // approver. With 1 and -1 someone else has rejected it, and there is nobody left to wait for.
  const isPassedOn = request_status === RequestStatus.pending && status === RequestStatus.approved
  // One day is enough, so leave with a full day and a morning sets both `fullShift` and `amShift`.
  const takes = (part: DayPart) => details.some(({ time_type }) => time_type === part)
  const kind = t(isCancellation(item) ? 'common.cancellation' : 'common.request')
  // Leave that is to be cancelled is approved, whatever becomes of its cancellation.
  const outcome = isCancellation(item) && request_status === RequestStatus.approved ? status : request_status
  // For a cancellation of approved leave the outcome is the approver's own decision: `status` -1
  // with `request_status` 1 gives a row with -1, where the request's status would have shown it as
  // approved.
  return {
    heading: user.name,
    subHeading: withDetail(`${display_name} ${kind}`.trim(), request_code),
    fullShift: takes(0),
    amShift: takes(1),
    pmShift: takes(2),
    approvalPending: isPassedOn ? approval_pending : undefined,
    request_status: approverStatus(is_editable, status, outcome),
  }
}

export function rowOf(item: LeaveRequestItem): RequestSummaryLine {
  const { date_start, date_end } = item.details ?? item
  return {
    ...(item.details ? approvalRow(item, item.details) : ownRow(item)),
    leftValue: convertApiDateTime(date_start, 'D MMM YYYY'),
    rightValue: convertApiDateTime(date_end, 'D MMM YYYY'),
    timeStamp: item.created_at || item.updated_at,
  }
}

/** What is particular to leave in the lists of requests. */
export const leaveRequests: RequestFeature<'leaves', LeaveRequestItem, 'post_leaveBulkApprove'> = {
  controller: leaveActionExecute,
  item: leaveRequestItem,
  filters: status,
  // Unlike the row, this keeps the status of a withdrawn request, so it can still be filtered by
  // it though it carries no tag.
  statusOf: ({ cancellation, request_status }) => cancellation?.status ?? request_status,
  statusesUnder: withCancellations,
  extraQuery: (context) => (isTeam(context) ? '&withdetails=1' : ''),
  searchKey: 'search_emp_name_email_code',
  // The same two texts for either shape of item; the employee's name is not among them.
  textsOf: (item) => {
    const { request_code, display_name } = item.details ?? item
    return [request_code, display_name]
  },
  idOf,
  toRow: rowOf,
  // An approver's item usually has no number of its own request, so the approval's is passed on;
  // the summary screen accepts either.
  open: (item, leave_request_type) =>
    open('LeaveModuleSummaryContainer', { leaveRequestID: idOf(item), leave_request_type }),
  dates: { limitDate: 45 },
  report: { isLeaves: true },
  bulk: {
    api: 'post_leaveBulkApprove',
    question: 'leaves.my_request.approve_request',
    note(items) {
      // Approving a cancellation takes leave away instead of granting it, so the question warns of
      // it. Five chosen items with two of `request_type` 2 give a count of 2; with none there is
      // no note.
      const count = items.filter(isCancellation).length
      return count > 0 ? t('alert.leaves.cancelled_by_approval', { count }) : undefined
    },
    success: 'leaves.leave_request_list.bulk_approve_success',
  },
  firebase: (context) => {
    const { listScreen, listOpened } = leaveEvents(context)
    return { sceneName: listScreen, className: listScreen, logEvent: listOpened }
  },
  events: leaveEvents,
}
