import { lacksApprover, unwrapRequest } from '../../../requests/Approval'
import { isOwn, isWithdrawn, type RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { RequestStatus } from '../../../ui/requestStatus'
import { type TravelRequest, travelRequest } from '../TravelRequest'
import { type TravelDeskFile, type TravelRequestItem, tripOf } from './travelRequests'

export interface TravelSummary {
  request: TravelRequest
  /** What only its list says of it. */
  listed?: TravelRequestItem
  files: TravelDeskFile[]
  /** Only for an approver. */
  approval?: { requester: string; isAwaited: boolean }
}

/** Brings what an owner and what an approver gets to one shape. */
export function readSummary(data: unknown, listed?: TravelRequestItem): TravelSummary {
  const { request, approval } = unwrapRequest(data)
  return {
    request: travelRequest(request),
    listed,
    files: listed ? tripOf(listed).attachments : [],
    approval: approval && {
      requester: listed?.request_user_details.user.name ?? '',
      isAwaited: approval.isAwaited,
    },
  }
}

/**
 * Whether the owner can send the trip again. What is among the withdrawn ones may still say that it is pending. But what
 * the travel desk had returned when it was listed, and is so no longer, has been sent again since.
 */
export const canSendAgain = (
  { request, listed }: TravelSummary,
  context: Pick<RequestListContext, 'request_type_id'>,
): boolean =>
  request.request_status === RequestStatus.rejected ||
  (isWithdrawn(context) && listed !== undefined && (request.withdraw_by_travel_desk || !listed.withdraw_by_travel_desk))

/** Tells the owner why nobody can decide on the trip; null when somebody can or has. On a withdrawn one nobody needs to. */
export const whyStuck = (
  { request }: TravelSummary,
  context: Pick<RequestListContext, 'request_type_id'>,
): string | null =>
  isOwn(context) && lacksApprover(request.request_status, request.approvals)
    ? t('common.submit_fail_no_approval')
    : null
