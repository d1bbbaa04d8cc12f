import { flag, id, list, maybe, moment, number, record, text, type ValueOf } from '../../../api/readers'
import { approval, unwrapRequest } from '../../../requests/Approval'
import { workflowDetailField } from '../WorkflowField'

const workflowRequest = record({
  /** By which its owner withdraws it. */
  user_workflow_request_id: id,
  /** The template's. */
  company_leave_template_id: id,
  display_name: text,
  request_code: text,
  company_name: text,
  created_at: moment,
  request_status: number,
  user: record({ name: text, employee_id: text }),
  /** Who sent it in the requester's place. */
  request_by: text,
  details: list(workflowDetailField),
  approvals: list(approval),
  /** Only for an approver. */
  approval: maybe(record({ id, isAwaited: flag })),
  /** Past its due date. */
  isOverdue: flag,
})
/** A request in full. */
export type WorkflowRequest = ValueOf<typeof workflowRequest>

const deadline = record({ is_within_deadline: maybe(flag) })

/** Brings what an owner and what an approver gets to one shape. */
export function readRequest(data: unknown): WorkflowRequest {
  // What is decided on, and whether the approver may do so now, may also stand in the request itself.
  const { request, approval } = unwrapRequest({ ...Object(data), ...Object(Object(data).request_details) })
  const isOverdue = deadline(data).is_within_deadline === false
  return workflowRequest({ ...Object(request), approval, isOverdue })
}
