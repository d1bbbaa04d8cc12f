/*
 * Describes workflow requests to the shared request lists: how an item is read, filtered,
 * identified, shown and opened. Items come in two forms. An owner's has the request's fields at
 * its top, an approver's has them under `details`, and the functions here tell the two apart by
 * whether `details` is there.
 */
import { workflowActionExecute } from '../../../actions/workflow'
import type { Id } from '../../../api/byValue'
import { id, maybe, moment, number, record, text, type ValueOf } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { listedRequest, type RequestFeature } from '../../../requests/RequestFeature'
import { isWithdrawn } from '../../../requests/RequestListContext'
import type { RequestSummaryLine } from '../../../requests/RequestListRow'
import { withDetail } from '../../../requests/withDetail'
import { RequestStatus, workflowStatus } from '../../../ui/requestStatus'
import { workflowEvents } from './workflowEvents'

/**
 * Spread both into the item and into its `details`, so the same fields are read at either level.
 */
const listedWorkflow = {
  /** The template's. */
  display_name: text,
  request_code: text,
  request_status: number,
}

/** A request as its owner's list has it, or as the list of an approver does. */
export const workflowRequestItem = record({
  ...listedRequest,
  ...listedWorkflow,
  user_workflow_request_id: id,
  /** Listed to an approver, it is the approver's own decision. */
  status: number,
  approval_pending: maybe(record({ name: text })),
  created_at: moment,
  /** The request, where it is listed to an approver. */
  details: maybe(record({ ...listedWorkflow, user: record({ name: text, employee_id: text }) })),
})
type WorkflowRequestItem = ValueOf<typeof workflowRequestItem>

/**
 * With `details` and a routing number of 70 this gives 70, the approval's number; an item without
 * `details` gives the request's own, such as 7. A routing number that is missing or 0 also falls
 * back to the request's own.
 */
const idOf = (item: WorkflowRequestItem): Id =>
  (item.details && item.company_approval_routing_request_id) || item.user_workflow_request_id

export function rowOf({
  status,
  approval_pending,
  created_at,
  details,
  ...item
}: WorkflowRequestItem): RequestSummaryLine {
  // `status` stays apart from this choice, since it belongs to the item itself in both forms.
  const { display_name, request_code, request_status } = details ?? item
  return {
    ...(details
      ? {
          heading: withDetail(details.user.name, details.user.employee_id),
          subHeading: withDetail(display_name, request_code),
        }
      : { heading: display_name, subHeading: request_code }),
    request_status,
    approvalPending: status === RequestStatus.pending ? approval_pending : undefined,
    timeStamp: created_at,
  }
}

/** What is particular to workflow in the lists of requests. */
export const workflowRequests: RequestFeature<'workflow', WorkflowRequestItem> = {
  controller: workflowActionExecute,
  item: workflowRequestItem,
  filters: workflowStatus,
  // The status of the request, not the approver's own decision in `status`.
  statusOf: (item) => (item.details ?? item).request_status,
  // Each filter stands for exactly one status, its own value.
  statusesUnder: (filter) => [filter],
  // Withdrawn requests have no list of their own.
  extraQuery: (context) => (isWithdrawn(context) ? `&status[]=${RequestStatus.withdrawn}` : ''),
  // An owner's item names no user, so its third text is empty.
  textsOf: ({ details, ...item }) => {
    const { request_code, display_name } = details ?? item
    return [request_code, display_name, details?.user.name ?? '']
  },
  idOf,
  toRow: rowOf,
  // `WorkflowSummary` needs the context besides the number, because the context tells it which
  // kind of number it was given.
  open: (item, workflow_request_type) => open('WorkflowSummary', { requestId: idOf(item), workflow_request_type }),
  firebase(context) {
    const { listScreen, listOpened } = workflowEvents(context)
    return { sceneName: listScreen, className: 'WorkflowScreen', logEvent: listOpened }
  },
  events: workflowEvents,
}
