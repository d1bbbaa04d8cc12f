import { approvalId, approvalRecord, awaited } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import { policyRecord } from './balances'
import { leaveModule } from './leaveModule'
import { replacement } from './policies'
import { type Leave, type LeaveDay, type LeaveRequest, lengthOf } from './requests'

const dayRecord = ({ date, part, start = '', end = '' }: LeaveDay) => ({
  taken_date: date,
  time_type: part,
  start_time: start,
  end_time: end,
})

const rowOf = (request: LeaveRequest) => ({
  display_name: request.policy.name,
  request_code: leaveModule.describe(request).code,
  date_start: request.days[0]?.date,
  date_end: request.days.length > 1 ? request.days.at(-1)?.date : '',
})

/** A request in the lists of its owner. */
export const ownItem = (request: LeaveRequest) => ({
  user_leave_request_id: request.id,
  ...rowOf(request),
  request_status: request.status,
  cancellation: request.cancellation && { status: request.cancellation.status },
  created_at: request.submittedAt,
  updated_at: request.withdrawnAt ?? request.submittedAt,
  withdrawn_at: request.withdrawnAt ?? null,
})

/** The same in the list of an approver. */
export const approvalItem = (turn: Turn<LeaveRequest>) => ({
  company_approval_routing_request_id: approvalId(turn.decidable),
  is_editable: turn.isOpen,
  status: turn.approval.status,
  approval_pending: { name: awaited(turn.decidable)?.approver?.name ?? '' },
  request_type: turn.decidable === turn.request ? 1 : 2,
  created_at: turn.decidable.submittedAt,
  updated_at: turn.decidable.submittedAt,
  details: {
    user: { name: turn.request.person.name },
    ...rowOf(turn.request),
    request_status: turn.decidable.status,
    details: turn.request.days.map(dayRecord),
  },
})

export function requestRecord(leave: Leave, request: LeaveRequest) {
  const { person, policy, days, cancellation, fault } = request
  const details = policyRecord(leave, person, policy)
  return {
    // A request that is sent again starts from the fields of its policy.
    ...details,
    ...rowOf(request),
    user_leave_request_id: request.id,
    request_status: request.status,
    request_type: policy === replacement ? 3 : 1,
    details: days.map(dayRecord),
    total_taken_days: lengthOf(days),
    description: request.description,
    attachments: request.attachments,
    user: { name: person.name, organisation_name: person.department },
    company_name: person.employer.name,
    approvals: request.approvals.map(approvalRecord),
    cancellation: cancellation && {
      status: cancellation.status,
      approvals: cancellation.approvals.map(approvalRecord),
      submitted_on_behalf_by: cancellation.submittedBy?.name ?? null,
    },
    submitted_on_behalf_by: request.submittedBy?.name ?? null,
    withdrawn_at: request.withdrawnAt ?? null,
    leave_policy_details: details,
    ...(fault ? { is_valid_approval: false, is_valid_approval_message: fault } : {}),
  }
}

export const approvalRequestRecord = (leave: Leave, { request, decidable, isOpen }: Turn<LeaveRequest>) => ({
  company_approval_routing_request_id: approvalId(decidable),
  is_editable: isOpen,
  request_details: requestRecord(leave, request),
  company_name: request.person.employer.name,
})

/** A request in the calendars. */
export const absenceRecord = ({ days, policy, status }: LeaveRequest) => ({
  details: days.map(({ date, part }) => ({ taken_date: `${date} 00:00:00`, time_type: part })),
  leave_type: { code: policy.code },
  status,
})
