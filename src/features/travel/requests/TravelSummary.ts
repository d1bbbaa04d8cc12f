import { record } from '../../../api/readers'
import { lacksApprover, unwrapRequest } from '../../../requests/Approval'
import { t } from '../../../texts/translator'
import { RequestStatus } from '../../../ui/requestStatus'
import { requester, type TravelDeskFile, type TravelRequest, travelRequest } from '../TravelRequest'

export interface TravelSummary {
  request: TravelRequest
  /** Only for an approver. */
  approval?: { requester: string; isAwaited: boolean }
}

/** What a list says of a trip, and the trip itself may not. */
export interface ListedDetails {
  employee_name?: string
  attachments?: TravelDeskFile[]
}

const around = record(requester)

/** Brings what an owner and what an approver gets to one shape. */
export function readSummary(
  data: unknown,
  { employee_name = '', attachments = [] }: ListedDetails = {},
): TravelSummary {
  const { request, approval } = unwrapRequest(data)
  const trip = travelRequest(request)
  return {
    request: trip.attachments.length > 0 ? trip : { ...trip, attachments },
    approval: approval && {
      isAwaited: approval.isAwaited,
      requester: around(data).request_user_details.user.name || employee_name,
    },
  }
}

/**
 * Whether the owner can send the trip again. One that was withdrawn can be from the list of those; what was returned by
 * the travel desk and has gone back there since can't.
 */
export const canSendAgain = (
  { request_status, withdraw_by_travel_desk }: TravelRequest,
  isWithdrawnList: boolean,
): boolean =>
  request_status === RequestStatus.rejected ||
  (isWithdrawnList && (request_status === RequestStatus.withdrawn || withdraw_by_travel_desk))

/** Tells the owner why nobody can decide on the trip; null when somebody can, or has. */
export const whyStuck = ({ request, approval }: TravelSummary): string | null =>
  !approval && lacksApprover(request.request_status, request.approvals) ? t('common.submit_fail_no_approval') : null
