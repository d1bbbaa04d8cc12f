import { travelActionExecute } from '../../../actions/travel'
import type { Id } from '../../../api/byValue'
import { day, id, list, maybe, moment, number, record, text, type ValueOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { approverStatus } from '../../../requests/Approval'
import { listedRequest, type RequestFeature } from '../../../requests/RequestFeature'
import { isWithdrawn, type RequestListContext } from '../../../requests/RequestListContext'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withCancellations } from '../../../requests/withCancellations'
import { withDetail } from '../../../requests/withDetail'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { RequestStatus, status as statusFilters } from '../../../ui/requestStatus'
import { listedTrip } from '../TravelRequest'
import { travelEvents } from './travelEvents'

/** A file of the travel desk, such as a ticket. Its name has an extension. */
const travelDeskFile = record({ name: text, url: text })
export type TravelDeskFile = ValueOf<typeof travelDeskFile>

const tripFields = {
  ...listedTrip,
  travel_location: text,
  start: day,
  end: day,
  created_at: moment,
  attachments: list(travelDeskFile),
}

/** A trip as its owner's list has it, or as the list of an approver does. */
export const travelRequestItem = record({
  ...listedRequest,
  ...tripFields,
  user_travel_request_id: id,
  /** Who wants to travel, where it is listed to an approver. */
  request_user_details: record({ user: record({ name: text, employee_number: text }) }),
  /** How the approver decided, while the request may still wait for others. */
  status: number,
  approval_pending: maybe(record({ name: text })),
  /** The trip, where it is listed to an approver. */
  travel_request_details: maybe(record(tripFields)),
})
export type TravelRequestItem = ValueOf<typeof travelRequestItem>

const { pending } = RequestStatus

export const tripOf = (item: TravelRequestItem) => item.travel_request_details ?? item

const idOf = (item: TravelRequestItem): Id =>
  (item.travel_request_details && item.company_approval_routing_request_id) || item.user_travel_request_id

/** Its owner sees first which trip it is, an approver who asks for it. */
export function rowOf(
  item: TravelRequestItem,
  context: Pick<RequestListContext, 'request_type_id'>,
): RequestSummaryLine {
  const { travel_request_details, request_user_details, is_editable, status, approval_pending } = item
  const { user } = request_user_details
  const { travel_location, request_status, ...trip } = tripOf(item)
  const code = withDetail(trip.request_code, trip.travel_type_string)
  const row = travel_request_details
    ? {
        heading: withDetail(user.name, user.employee_number),
        subHeading: code,
        travel_location,
        approvalPending: status === pending && request_status === pending ? approval_pending : undefined,
        request_status: approverStatus(is_editable, status, request_status),
      }
    : { heading: code, subHeading: travel_location, request_status }
  return {
    ...row,
    heading: trip.withdraw_by_travel_desk ? `${row.heading} ${t('travel.travel_request_list.edited')}` : row.heading,
    request_status: isWithdrawn(context) ? undefined : row.request_status,
    leftValue: convertApiDateTime(trip.start, 'D MMM YYYY'),
    rightValue: trip.travel_type === 'one_way' ? '' : convertApiDateTime(trip.end, 'D MMM YYYY'),
    timeStamp: trip.created_at,
  }
}

/** What is particular to travel in the lists of requests. */
export const travelRequests: RequestFeature<'travels', TravelRequestItem, 'post_travelBulkApprove'> = {
  controller: travelActionExecute,
  item: travelRequestItem,
  filters: statusFilters,
  statusesUnder: withCancellations,
  searchKey: 'search_emp_name_email_code',
  idOf,
  toRow: rowOf,
  open: (item, travel_request_type) =>
    open('TravelSummaryContainer', { requestId: idOf(item), travel_request_type, listed: item }),
  dates: {},
  bulk: {
    api: 'post_travelBulkApprove',
    question: 'travel.travel_request_list.bulk_approve_label',
    success: 'travel.travel_request_list.bulk_approve_success',
  },
  firebase: (context) => {
    const { listScreen, listOpened } = travelEvents(context)
    return { sceneName: listScreen, className: 'TravelScreen', logEvent: listOpened }
  },
  events: travelEvents,
}
