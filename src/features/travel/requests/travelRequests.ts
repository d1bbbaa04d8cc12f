import { travelActionExecute } from '../../../actions/travel'
import { type Flag, type Id, isOn } from '../../../api/byValue'
import { open } from '../../../platform/navigation'
import type { ListedRequest, RequestFeature } from '../../../requests/RequestFeature'
import type { RequestListContext } from '../../../requests/RequestListContext'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withCancellations } from '../../../requests/withCancellations'
import { withDetail } from '../../../requests/withDetail'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { RequestStatus, status } from '../../../ui/requestStatus'
import type { TravelDeskFile } from '../TravelRequest'
import { travelTypes } from '../TravelType'
import { travelEvents } from './travelEvents'
import type { ListedDetails } from './TravelSummary'

interface ListedTrip {
  request_code: string
  /** Its place among the `travelTypes`. */
  travel_type: number | string
  travel_type_string?: string | null
  travel_location?: string | null
  start?: string | null
  end?: string | null
  created_at?: string | null
  request_status: number
  /** The travel desk took it back to have it changed. */
  withdraw_by_travel_desk?: Flag
  attachments?: TravelDeskFile[] | null
}

interface OwnItem extends ListedRequest, ListedTrip {
  user_travel_request_id: Id
  /** Only an `ApprovalItem` has them, which tells the two apart. */
  travel_request_details?: undefined
}

interface ApprovalItem extends ListedRequest {
  company_approval_routing_request_id: Id
  /** How the approver decided, while the request may still wait for others. */
  status: number
  approval_pending?: { name: string } | null
  request_user_details?: { user?: { name: string; employee_number?: string | null } | null } | null
  travel_request_details: ListedTrip
}

/** A trip as its owner's list has it, or as the list of an approver does. */
export type TravelRequestItem = OwnItem | ApprovalItem

const { pending } = RequestStatus

const idOf = (item: TravelRequestItem): Id =>
  item.travel_request_details ? item.company_approval_routing_request_id : item.user_travel_request_id

const codeOf = ({ request_code, travel_type_string }: ListedTrip) => withDetail(request_code, travel_type_string)

const ownRow = (trip: OwnItem) => ({
  heading: codeOf(trip),
  subHeading: trip.travel_location ?? '',
  request_status: trip.request_status,
})

/** While a trip waits for further approvers, its row shows how this one has decided. */
function approvalRow(item: ApprovalItem) {
  const { travel_request_details: trip, request_user_details, approval_pending, is_editable } = item
  const requester = request_user_details?.user
  const isPending = trip.request_status === pending
  return {
    heading: withDetail(requester?.name, requester?.employee_number),
    subHeading: codeOf(trip),
    travel_location: trip.travel_location ?? undefined,
    approvalPending: isPending && item.status === pending ? approval_pending : null,
    request_status: isOn(is_editable) ? pending : isPending ? item.status : trip.request_status,
  }
}

export function rowOf(
  item: TravelRequestItem,
  { isWithdrawn }: Pick<RequestListContext<'travels'>, 'isWithdrawn'>,
): RequestSummaryLine {
  const { travel_type, start, end, created_at, withdraw_by_travel_desk } = item.travel_request_details ?? item
  const row = item.travel_request_details ? approvalRow(item) : ownRow(item)
  const isOneWay = travelTypes[Number(travel_type)] === 'one_way'
  return {
    ...row,
    request_status: isWithdrawn ? null : row.request_status,
    heading: isOn(withdraw_by_travel_desk) ? `${row.heading} ${t('travel.travel_request_list.edited')}` : row.heading,
    leftValue: convertApiDateTime(start, 'D MMM YYYY'),
    rightValue: isOneWay ? '' : convertApiDateTime(end, 'D MMM YYYY'),
    timeStamp: created_at,
  }
}

const listedDetails = (item: TravelRequestItem): ListedDetails =>
  item.travel_request_details
    ? {
        employee_name: item.request_user_details?.user?.name,
        attachments: item.travel_request_details.attachments,
      }
    : { attachments: item.attachments }

/** What is particular to travel in the lists of requests. */
export const travelRequests: RequestFeature<'travels', TravelRequestItem, 'post_travelBulkApprove'> = {
  controller: travelActionExecute,
  filters: status,
  statusesUnder: withCancellations,
  searchKey: 'search_emp_name_email_code',
  idOf,
  toRow: rowOf,
  open: (item, travel_request_type) =>
    open('TravelSummaryContainer', { requestId: idOf(item), travel_request_type, ...listedDetails(item) }),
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
