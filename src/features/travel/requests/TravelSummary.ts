import { type Flag, isOn } from '../../../api/byValue'
import { listFrom, recordFrom } from '../../../api/replyShapes'
import { lacksApprover } from '../../../requests/Approval'
import { t } from '../../../texts/translator'
import { RequestStatus } from '../../../ui/requestStatus'
import type { TravelDeskFile, TravelLeg, TravelRequest } from '../TravelRequest'

/** What an approver gets: the trip, who wants to travel, and whether it waits for the approver's decision. */
interface ApprovalRecord {
  is_editable?: Flag
  company_name?: string | null
  request_by?: string | null
  request_user_details?: { user?: { name?: string } | null } | null
  /** Missing where the record is the trip itself. */
  request_details?: unknown
}

export interface TravelSummary {
  request: TravelRequest
  /** Only for an approver. */
  approval?: { requester?: string; isAwaited: boolean }
}

/** What a list says of a trip, and the trip itself may not. */
export interface ListedDetails {
  employee_name?: string
  attachments?: TravelDeskFile[] | null
}

/** Brings what an owner and what an approver gets to one shape. */
export function readSummary(data: unknown, listed: ListedDetails = {}): TravelSummary {
  const record = recordFrom<ApprovalRecord>(data, {})
  const trip = recordFrom<TravelRequest>(record.request_details ?? data, { travel_legs: [], approvals: [] })
  const { attachments = listed.attachments } = trip
  const request: TravelRequest = {
    ...trip,
    company_name: record.company_name || trip.company_name,
    request_by: record.request_by || trip.request_by,
    travel_legs: trip.travel_legs.map((leg) =>
      recordFrom<TravelLeg>(leg, { official_dates: [], accommodation_dates: [] }),
    ),
    // Without the field nothing is known of the files, which is not the same as that there are none.
    attachments: attachments === undefined ? undefined : listFrom<TravelDeskFile>(attachments),
  }
  if (!record.request_details) return { request }
  const requester = record.request_user_details?.user?.name || listed.employee_name
  return { request, approval: { requester, isAwaited: isOn(record.is_editable) } }
}

/**
 * Whether the owner can send the trip again. One that was withdrawn can be from the list of those; what was returned by
 * the travel desk and has gone back there since can't.
 */
export const canSendAgain = (
  { request_status, withdraw_by_travel_desk }: TravelRequest,
  isWithdrawnList = false,
): boolean =>
  request_status === RequestStatus.rejected ||
  (isWithdrawnList && (request_status === RequestStatus.withdrawn || isOn(withdraw_by_travel_desk)))

/** Tells the owner why nobody can decide on the trip; null when somebody can, or has. */
export const whyStuck = ({ request, approval }: TravelSummary): string | null =>
  !approval && lacksApprover(request.request_status, request.approvals) ? t('common.submit_fail_no_approval') : null
