import { useScene } from '../../../platform/navigation'
import { RequestList } from '../../../requests/RequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { leaveRequests } from './leaveRequests'

export interface LeaveListProps {
  leave_request_type: RequestListContext<'leaves'>
  /** The user has just applied for an incomplete leave. Going back has the home look for another one. */
  isIncomplete?: boolean
}

/** The leave requests of the user, of a team, of all teams, or the withdrawn ones. */
export default function LeaveModuleRequestListContainer({ leave_request_type, isIncomplete }: LeaveListProps) {
  const { returnTo } = useScene()
  const goBack = useGuardedBack(false, isIncomplete && (() => returnTo('LeaveModuleHomeContainer')))
  return <RequestList feature={leaveRequests} context={leave_request_type} onBack={goBack} />
}
