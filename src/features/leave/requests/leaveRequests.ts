import { leaveActionExecute } from '../../../actions/leave'
import { type Id, isOn } from '../../../api/byValue'
import { open } from '../../../platform/navigation'
import type { ListedRequest, RequestFeature } from '../../../requests/RequestFeature'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withCancellations } from '../../../requests/withCancellations'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { RequestStatus, status } from '../../../ui/requestStatus'
import { leaveEvents } from './leaveEvents'

interface ListedLeave {
  /** The policy's. */
  display_name: string
  request_code: string
  /** "2024-03-01"; a single day may have no end. */
  date_start: string
  date_end?: string | null
  request_status: number
}

interface Listed extends ListedRequest {
  created_at?: string | null
  updated_at?: string | null
}

interface OwnItem extends Listed, ListedLeave {
  user_leave_request_id: Id
  cancellation?: { status: number } | null
  /** Only an `ApprovalItem` has them, which tells the two apart. */
  details?: undefined
}

interface ApprovalItem extends Listed {
  company_approval_routing_request_id: Id
  /** 2 when a cancellation is to be decided on. */
  request_type: number
  /** How the approver decided, while the request may still wait for others. */
  status: number
  approval_pending?: { name: string } | null
  details: ListedLeave & { user: { name: string }; details: { time_type: number }[] }
}

/** A request as its owner's list has it, or as the list of an approver does. */
export type LeaveRequestItem = OwnItem | ApprovalItem

const idOf = (item: LeaveRequestItem): Id =>
  item.details ? item.company_approval_routing_request_id : item.user_leave_request_id

function ownRow({ display_name, request_code, request_status, cancellation }: OwnItem) {
  return {
    heading: cancellation ? `${display_name} ${t('common.cancellation')}` : display_name,
    subHeading: request_code,
    request_status: request_status === RequestStatus.withdrawn ? null : (cancellation?.status ?? request_status),
  }
}

/** While a request waits for further approvers, its row shows how this one has decided. */
function approvalRow({ details, status, request_type, is_editable, approval_pending }: ApprovalItem) {
  const { display_name, request_code, request_status, user } = details
  const isPending = request_status === RequestStatus.pending
  const takes = (timeType: number) => details.details.some(({ time_type }) => Number(time_type) === timeType)
  const asked = t(request_type === 2 ? 'common.cancellation' : 'common.request')
  return {
    heading: user.name,
    subHeading: `${display_name} ${asked} (${request_code})`,
    fullShift: takes(0),
    amShift: takes(1),
    pmShift: takes(2),
    approvalPending: isPending && status === RequestStatus.approved ? approval_pending : null,
    request_status: isOn(is_editable) ? RequestStatus.pending : isPending ? status : request_status,
  }
}

export function rowOf(item: LeaveRequestItem): RequestSummaryLine {
  const { date_start, date_end } = item.details ?? item
  return {
    ...(item.details ? approvalRow(item) : ownRow(item)),
    leftValue: convertApiDateTime(date_start, 'D MMM YYYY'),
    rightValue: convertApiDateTime(date_end, 'D MMM YYYY'),
    timeStamp: item.created_at || item.updated_at,
  }
}

/** What is particular to leave in the lists of requests. */
export const leaveRequests: RequestFeature<'leaves', LeaveRequestItem, 'post_leaveBulkApprove'> = {
  controller: leaveActionExecute,
  filters: status,
  statusOf: (item) => (item.details ? item.details.request_status : (item.cancellation?.status ?? item.request_status)),
  statusesUnder: withCancellations,
  extraQuery: ({ request_type_id }) => (request_type_id === 2 ? '&withdetails=1' : ''),
  searchKey: 'search_emp_name_email_code',
  textsOf: (item) => {
    const { request_code, display_name } = item.details ?? item
    return [request_code, display_name]
  },
  idOf,
  toRow: rowOf,
  open: (item, leave_request_type) =>
    open('LeaveModuleSummaryContainer', { leaveRequestID: idOf(item), leave_request_type }),
  dates: { limitDate: 45 },
  report: { isLeaves: true },
  bulk: {
    api: 'post_leaveBulkApprove',
    question: 'leaves.my_request.approve_request',
    success: 'leaves.leave_request_list.bulk_approve_success',
  },
  firebase: (context) => {
    const { listScreen, listOpened } = leaveEvents(context)
    return { sceneName: listScreen, className: listScreen, logEvent: listOpened }
  },
  events: leaveEvents,
}
