import { lacksApprover } from '../../../requests/Approval'
import { t } from '../../../texts/translator'
import { RequestStatus } from '../../../ui/requestStatus'
import type { LeaveSummary } from './LeaveRequest'

/** Tells the owner why nobody can decide on the request or on its cancellation; null when somebody can, or has. */
export function whyStuck({ request, approval }: LeaveSummary): string | null {
  // Withdrawn leave may still say that it is pending.
  if (approval || request.withdrawn_at) return null
  const { request_status, approvals, cancellation, is_valid_approval, is_valid_approval_message } = request
  if (
    lacksApprover(request_status, approvals) ||
    (cancellation && lacksApprover(cancellation.status, cancellation.approvals))
  ) {
    return t('common.submit_fail_no_approval')
  }
  const isPending = (cancellation?.status ?? request_status) === RequestStatus.pending
  return isPending && is_valid_approval === false ? is_valid_approval_message : null
}
