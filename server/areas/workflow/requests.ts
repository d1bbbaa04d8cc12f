import { nextId } from '../../nextId'
import { startApproval } from '../../requests/approvals'
import type { StaffRequest } from '../../requests/requestModule'
import type { Template, TemplateField } from './templates'

/** From when until when, as "YYYY-MM-DD HH:mm". */
export interface Period {
  start: string
  end: string
}

/** What was filled in: "HH:mm" for a time, "YYYY-MM-DD" for a date. */
export interface FilledField {
  field: TemplateField
  value: string | Period | null
}

export interface WorkflowRequest extends StaffRequest {
  template: Template
  filled: FilledField[]
  /** Rejected by Human Resources in the approver's place. */
  isRejectedByAdmin?: boolean
}

export interface Workflow {
  requests: WorkflowRequest[]
}

export function addRequest(
  { requests }: Workflow,
  sent: Omit<WorkflowRequest, 'id' | 'status' | 'approvals'>,
): WorkflowRequest {
  const request = { ...sent, id: nextId(requests), ...startApproval(sent.person, sent.submittedAt) }
  requests.push(request)
  return request
}
