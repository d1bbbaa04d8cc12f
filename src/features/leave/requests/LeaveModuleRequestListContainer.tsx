import { RequestList } from '../../../requests/RequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { leaveRequests } from './leaveRequests'

interface Props {
  leave_request_type: RequestListContext<'leaves'>
}

/** The leave requests of the user, of a team, of all teams, or the withdrawn ones. */
export default function LeaveModuleRequestListContainer({ leave_request_type }: Props) {
  return <RequestList feature={leaveRequests} context={leave_request_type} />
}
