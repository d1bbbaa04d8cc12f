/*
 * Shows the team's leave requests in the shared earlier list, with hasStatusOnly set and no
 * manager in the context.
 */
import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import { requestContext } from '../../../requests/RequestListContext'
import { earlierLeaveRequests } from './earlierRequests'

/** The leave requests that the user decides on. */
export default function LeaveTeamRequestContainer() {
  return (
    <EarlierRequestList
      hasStatusOnly
      feature={earlierLeaveRequests}
      context={requestContext('leaves', 'team_requests')}
    />
  )
}
