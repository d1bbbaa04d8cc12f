/*
 * Shows the shared earlier list with a my_requests context that names no manager.
 */
import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import { requestContext } from '../../../requests/RequestListContext'
import { earlierLeaveRequests } from './earlierRequests'

/** The user's own leave requests. */
export default function LeavesContainer() {
  return <EarlierRequestList feature={earlierLeaveRequests} context={requestContext('leaves', 'my_requests')} />
}
