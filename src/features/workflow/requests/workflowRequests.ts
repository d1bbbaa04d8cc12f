import { workflowActionExecute } from '../../../actions/workflow'
import type { Id } from '../../../api/byValue'
import { open } from '../../../platform/navigation'
import type { ListedRequest, RequestFeature } from '../../../requests/RequestFeature'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withDetail } from '../../../requests/withDetail'
import { RequestStatus, workflowStatus } from '../../../ui/requestStatus'
import { workflowEvents } from './workflowEvents'

interface ListedWorkflow {
  /** The template's. */
  display_name: string
  request_code: string
  request_status: number
}

interface Listed extends ListedRequest {
  /** Of an approver's item it is the approver's own decision. */
  status?: number
  approval_pending?: { name: string } | null
  created_at?: string | null
}

interface OwnItem extends Listed, ListedWorkflow {
  user_workflow_request_id: Id
  /** Only an `ApprovalItem` has them, which tells the two apart. */
  details?: undefined
}

interface ApprovalItem extends Listed {
  company_approval_routing_request_id: Id
  details: ListedWorkflow & { user?: { name: string; employee_id?: string | null } | null }
}

/** A request as its owner's list has it, or as the list of an approver does. */
type WorkflowRequestItem = OwnItem | ApprovalItem

const idOf = (item: WorkflowRequestItem): Id =>
  item.details ? item.company_approval_routing_request_id : item.user_workflow_request_id

export function rowOf({ status, approval_pending, created_at, ...item }: WorkflowRequestItem): RequestSummaryLine {
  const { display_name, request_code, request_status } = item.details ?? item
  return {
    ...(item.details
      ? {
          heading: withDetail(item.details.user?.name, item.details.user?.employee_id),
          subHeading: withDetail(display_name, request_code),
        }
      : { heading: display_name, subHeading: request_code }),
    request_status,
    approvalPending: status === RequestStatus.pending ? approval_pending : null,
    timeStamp: created_at,
  }
}

/** What is particular to workflow in the lists of requests. */
export const workflowRequests: RequestFeature<'workflow', WorkflowRequestItem> = {
  controller: workflowActionExecute,
  filters: workflowStatus,
  statusOf: (item) => (item.details ?? item).request_status,
  statusesUnder: (filter) => [filter],
  // Withdrawn requests have no list of their own.
  extraQuery: ({ isWithdrawn }) => (isWithdrawn ? `&status[]=${RequestStatus.withdrawn}` : ''),
  textsOf: (item) => {
    const { request_code, display_name } = item.details ?? item
    return [request_code, display_name, item.details?.user?.name]
  },
  idOf,
  toRow: rowOf,
  open: (item, workflow_request_type) => open('WorkflowSummary', { requestId: idOf(item), workflow_request_type }),
  firebase(context) {
    const { listScreen, listOpened } = workflowEvents(context)
    return { sceneName: listScreen, className: 'WorkflowScreen', logEvent: listOpened }
  },
  events: workflowEvents,
}
