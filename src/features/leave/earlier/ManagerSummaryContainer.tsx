/*
 * Opens the current summary of a leave request from its id alone, and supplies the team_requests
 * context itself, so that the caller needn't know of contexts.
 */
import type { Id } from '../../../api/byValue'
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'

const LeaveModuleSummaryContainer = lazily(() => import('../requests/LeaveModuleSummaryContainer'))

/** One leave request of the user's team, to decide on. */
export default function ManagerSummaryContainer({ leaveRequestID }: { leaveRequestID: Id }) {
  return (
    <LeaveModuleSummaryContainer
      leaveRequestID={leaveRequestID}
      leave_request_type={requestContext('leaves', 'team_requests')}
    />
  )
}
