import type { Id } from '../../../api/byValue'
import { day, flag, list, maybe, number, type Read, record, text, type ValueOf } from '../../../api/readers'
import { approval, unwrapRequest } from '../../../requests/Approval'
import { storedAttachments } from '../../../ui/StoredAttachment'
import { dayPart, type LeaveDay, lengthOf } from '../LeaveDay'

const requestedDay = record({ taken_date: day, date: day, time_type: dayPart, start_time: text, end_time: text })

/** A request names the date of a day otherwise. Its times are shown as they came. */
const dayOfRequest: Read<LeaveDay> = (value) => {
  const { taken_date, date, time_type, start_time, end_time } = requestedDay(value)
  return { date: taken_date || date, time_type, start_time, end_time }
}

/** A request in full. It also holds the fields of its policy, which `requestedPolicy` reads. */
export const leaveRequest = record({
  display_name: text,
  request_code: text,
  request_status: number,
  /** 1 for leave, 3 for replacement credit. */
  request_type: number,
  allow_half_day: flag,
  details: list(dayOfRequest),
  total_taken_days: number,
  description: text,
  attachments: storedAttachments,
  user: record({ name: text, organisation_name: text }),
  company_name: text,
  approvals: list(approval),
  /** Asked for after the leave was approved. */
  cancellation: maybe(record({ status: number, approvals: list(approval), submitted_on_behalf_by: text })),
  submitted_on_behalf_by: text,
  withdrawn_at: text,
  is_valid_approval: maybe(flag),
  is_valid_approval_message: text,
})
export type LeaveRequest = ValueOf<typeof leaveRequest>

/** In days. */
export const durationOf = ({ total_taken_days, details }: LeaveRequest): number => total_taken_days ?? lengthOf(details)

export interface LeaveSummary {
  request: LeaveRequest
  /** Only for an approver. */
  approval?: { id: Id; isAwaited: boolean }
}

/** What an owner gets, and what an approver does, in one shape. */
export const leaveSummary: Read<LeaveSummary> = (value) => {
  const { request, approval } = unwrapRequest(value)
  return { request: leaveRequest(request), approval }
}
