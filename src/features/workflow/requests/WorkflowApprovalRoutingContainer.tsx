/*
 * Turns a request that the caller already holds into the steps of RouteScreen and fetches nothing
 * itself. Each approval becomes one step, in the order given. Its time is its own updated_at, or
 * the request's created_at where that is blank. One rejection by an administrator is enough to
 * mark the whole outcome.
 */
import { stepOf } from '../../../requests/Approval'
import { RouteScreen } from '../../../requests/RouteScreen'
import { t } from '../../../texts/translator'
import type { WorkflowRequest } from './WorkflowRequest'

const firebase = {
  sceneName: 'approval_routing_my_workflow_screen',
  className: 'ApprovalRoutingMyWorkflowSummaryScreen',
  logEvent: 'view_approval_routing_my_workflow',
}

/** How far a workflow request has come. */
export default function WorkflowApprovalRoutingContainer({ summary }: { summary: WorkflowRequest }) {
  const { approvals, created_at, request_status: status } = summary
  return (
    <RouteScreen
      firebase={firebase}
      employee_name={summary.user.name}
      added_request={t('workflow.approval_routing.added_request')}
      created_at={created_at}
      submittedOnBehalf={summary.request_by}
      steps={approvals.map((approval) => stepOf({ ...approval, created_at: approval.updated_at || created_at }))}
      // An administrator may reject at any step; those after it stay undecided.
      outcome={{ status, isRejectedByAdmin: approvals.some((step) => step.is_rejected_by_admin) }}
    />
  )
}
