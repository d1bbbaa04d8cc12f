/*
 * Shows the approval routing of a leave request without being handed one: it takes
 * transactionSummary from the store, shapes it with leaveSummary and passes it to the current
 * routing screen.
 */
import { useAppSelector } from '../../../reducers/store'
import { requestContext, type RequestListContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import { leaveSummary } from '../requests/LeaveRequest'

const MyLeaveApprovalRoutingContainer = lazily(() => import('../requests/MyLeaveApprovalRoutingContainer'))

/** How far the request has come that was looked at last. */
export default function EarlierMyLeaveApprovalRoutingContainer({
  leave_request_type = requestContext('leaves', 'my_requests'),
}: {
  leave_request_type?: RequestListContext<'leaves'>
}) {
  // Whoever opens this must have filled the summary beforehand.
  const summary = useAppSelector((state) => state.leaveReducer.transactionSummary)
  return <MyLeaveApprovalRoutingContainer summary={leaveSummary(summary)} leave_request_type={leave_request_type} />
}
