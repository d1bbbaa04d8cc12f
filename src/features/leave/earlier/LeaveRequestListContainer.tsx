import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { earlierLeaveRequests } from './earlierRequests'

interface Props {
  leave_request_type: RequestListContext<'leaves'>
}

/** The leave requests of the user or of a team, or the withdrawn ones. */
export default function LeaveRequestListContainer({ leave_request_type }: Props) {
  return <EarlierRequestList feature={earlierLeaveRequests} context={leave_request_type} />
}
