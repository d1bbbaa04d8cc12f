import { RequestList } from '../../../requests/RequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { workflowRequests } from './workflowRequests'

interface Props {
  workflow_request_type: RequestListContext<'workflow'>
}

/** The workflow requests of the user, of the user's team, or the withdrawn ones. Here nobody can decide for others. */
export default function WorkflowRequestListContainer({ workflow_request_type }: Props) {
  const own = { ...workflow_request_type, manager_details: undefined, all_team_request: undefined }
  return <RequestList feature={workflowRequests} context={own} />
}
