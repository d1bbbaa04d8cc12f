import { current, pop, refresh } from '../../../platform/navigation'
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
  function lookForIncomplete() {
    pop()
    if (current()?.scene === 'LeaveModuleHomeContainer') refresh({ key: Date.now() })
  }
  const leave = isIncomplete ? lookForIncomplete : undefined
  const goBack = useGuardedBack('LeaveModuleRequestListContainer', false, leave)
  return <RequestList feature={leaveRequests} context={leave_request_type} onBack={goBack} />
}
