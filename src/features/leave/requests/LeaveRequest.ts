import { type Flag, type Id, isOn } from '../../../api/byValue'
import { recordFrom } from '../../../api/replyShapes'
import type { Approval } from '../../../requests/Approval'
import type { StoredAttachment } from '../../../ui/StoredAttachments'
import type { TimeType } from '../apply/LeaveApplication'
import type { LeavePolicy } from '../LeavePolicy'

export interface LeaveRequestDay {
  /** "2024-03-01" */
  taken_date: string
  time_type: TimeType
  start_time?: string | null
  end_time?: string | null
}

/** A request in full, with the fields of its policy. */
export interface LeaveRequest extends LeavePolicy {
  request_code: string
  request_status: number
  /** 1 for leave, 3 for replacement credit. */
  request_type: number
  details: LeaveRequestDay[]
  total_taken_days: number | string
  description?: string | null
  attachments?: StoredAttachment[]
  user?: { name?: string; organisation_name?: string }
  company_name?: string
  approvals?: Approval[]
  /** Asked for after the leave was approved. */
  cancellation?: { status: number; approvals?: Approval[]; submitted_on_behalf_by?: string | null } | null
  submitted_on_behalf_by?: string | null
  withdrawn_at?: string | null
  is_valid_approval?: boolean
  is_valid_approval_message?: string | null
  leave_policy_details?: LeavePolicy
}

/** What an approver gets: the request, and whether it waits for the approver's decision. */
interface ApprovalRecord {
  company_approval_routing_request_id: Id
  is_editable?: Flag
  /** Missing where the record is the request itself. */
  request_details?: unknown
  company_name?: string
  details?: { company_name?: string }
}

export interface LeaveSummary {
  request: LeaveRequest
  /** Only for an approver. */
  approval?: { id: Id; isAwaited: boolean }
}

/** Brings what an owner and what an approver gets to one shape. */
export function readSummary(data: unknown): LeaveSummary {
  const record = recordFrom<ApprovalRecord>(data, {})
  const request = recordFrom<LeaveRequest>(record.request_details ?? data, {
    details: [],
    attachments: [],
    approvals: [],
  })
  if (!record.request_details) return { request }
  const { company_approval_routing_request_id: id, is_editable, details } = record
  const company_name = record.company_name ?? details?.company_name ?? request.company_name
  return { request: { ...request, company_name }, approval: { id, isAwaited: isOn(is_editable) } }
}
