import { lacksApprover } from '../../../requests/lacksApprover'
import { t } from '../../../texts/translator'
import { RequestStatus } from '../../../ui/requestStatus'
import type { LeaveRequest, LeaveSummary } from './LeaveRequest'

const isStuck = (status: number | undefined, approvals: LeaveRequest['approvals'] = []) =>
  lacksApprover(
    status,
    approvals.map(({ user, approval_status }) => ({ isVacant: !user, status: approval_status })),
  )

/** Tells the owner why nobody can decide on the request or on its cancellation; null when somebody can, or has. */
export function whyStuck({ request, approval }: LeaveSummary): string | null {
  if (approval) return null
  const { request_status, approvals, cancellation, is_valid_approval, is_valid_approval_message } = request
  if (isStuck(request_status, approvals) || isStuck(cancellation?.status, cancellation?.approvals)) {
    return t('common.submit_fail_no_approval')
  }
  const isPending = (cancellation?.status ?? request_status) === RequestStatus.pending
  return isPending && is_valid_approval === false ? (is_valid_approval_message ?? '') : null
}
