import { type Flag, type Id, isSame } from '../../../api/byValue'
import { recordFrom } from '../../../api/replyShapes'
import type { Approval } from '../../../requests/Approval'
import type { WorkflowDetailField } from '../WorkflowField'

/** A request in full. */
export interface WorkflowRequest {
  /** By which its owner withdraws it. */
  user_workflow_request_id: Id
  /** By which an approver decides on it. */
  company_approval_routing_request_id: Id
  /** The template's. */
  company_leave_template_id: Id
  display_name: string
  request_code: string
  company_name?: string | null
  created_at?: string | null
  request_status: number
  /** The user may decide on it now. */
  is_editable?: Flag
  /** Past its due date. */
  isOverdue: boolean
  user?: { name?: string; employee_id?: string } | null
  /** Who sent it in the requester's place. */
  request_by?: string | null
  details: WorkflowDetailField[]
  approvals: Approval[]
}

interface Reply {
  is_within_deadline?: Id | null
  /** For an approver the request is in here, and around it the approver's part in it. */
  request_details?: object | null
}

/** Brings what an owner and what an approver gets to one shape. */
export function readRequest(data: unknown): WorkflowRequest {
  const reply = recordFrom<Reply>(data, {})
  const request = recordFrom<WorkflowRequest>({ ...reply, ...reply.request_details }, { details: [], approvals: [] })
  return { ...request, isOverdue: isSame(reply.is_within_deadline, 0) }
}
