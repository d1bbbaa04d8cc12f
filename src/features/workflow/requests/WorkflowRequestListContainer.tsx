import { RequestList } from '../../../requests/RequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { workflowRequests } from './workflowRequests'

interface Props {
  workflow_request_type: RequestListContext<'workflow'>
}

/** The workflow requests of the user, of a team, or the withdrawn ones. */
export default function WorkflowRequestListContainer({ workflow_request_type }: Props) {
  return <RequestList feature={workflowRequests} context={workflow_request_type} />
}
