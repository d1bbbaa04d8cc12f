import type { Person } from '../../people'
import { approvalRecord, awaited, statusFor } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import { policyRecord } from './balances'
import { leaveModule } from './leaveModule'
import { replacement } from './policies'
import { type Leave, type LeaveDay, type LeaveRequest, lengthOf } from './requests'

/** Replies write times with seconds: "14:00:00". Applications have none. */
export const timesOf = ({ start, end }: LeaveDay) => ({
  start_time: start ? `${start}:00` : '',
  end_time: end ? `${end}:00` : '',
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
})

/** The same in the list of what they have withdrawn. */
export const withdrawnItem = (request: LeaveRequest) => ({ ...ownItem(request), withdrawn_at: request.withdrawnAt })

const nameOf = (person?: Person) => person && { name: person.name }

/** The same in the list of an approver, with its days only for those who ask for details. */
export const approvalItem = (turn: Turn<LeaveRequest>, hasDetails: boolean) => ({
  company_approval_routing_request_id: turn.id,
  is_editable: turn.isOpen,
  status: statusFor(turn.decidable, turn.approval),
  approval_pending: nameOf(awaited(turn.decidable)?.approver),
  request_type: turn.decidable === turn.request ? 1 : 2,
  created_at: turn.decidable.submittedAt,
  updated_at: turn.decidable.submittedAt,
  details: {
    user: { name: turn.request.person.name },
    ...rowOf(turn.request),
    request_status: turn.request.status,
    details: hasDetails ? turn.request.days.map(({ part }) => ({ time_type: part })) : undefined,
  },
})

export function requestRecord(leave: Leave, request: LeaveRequest) {
  const { person, policy, days, cancellation, fault } = request
  const details = policyRecord(leave, person, policy)
  return {
    // A request that is sent again starts from the fields of its policy. Two of them stand only in the policy's record.
    ...details,
    consecutive_days: null,
    count_day_as: null,
    request_code: leaveModule.describe(request).code,
    request_status: request.status,
    request_type: policy === replacement ? 3 : 1,
    details: days.map((day) => ({ taken_date: day.date, time_type: day.part, ...timesOf(day) })),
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
    is_editable: 0,
    leave_policy_details: details,
    ...(fault ? { is_valid_approval: 0, is_valid_approval_message: fault } : {}),
  }
}

/** A request as an approver gets it. Where its cancellation is decided on, more of it stands around the request. */
export function approvalRequestRecord(leave: Leave, { id, request, decidable, approval, isOpen }: Turn<LeaveRequest>) {
  const record = requestRecord(leave, request)
  const turn = { company_approval_routing_request_id: id, is_editable: isOpen }
  if (decidable === request) return { ...turn, request_details: record, company_name: record.company_name }
  const { request_code, user, company_name, cancellation, submitted_on_behalf_by, ...request_details } = record
  return {
    ...turn,
    status: approval.status,
    request_type: 2,
    details: { request_code, user, company_name },
    request_details,
    cancellation,
    submitted_on_behalf_by,
  }
}

/** A request in the calendars. */
export const absenceRecord = ({ days, policy, status }: LeaveRequest) => ({
  details: days.map(({ date, part }) => ({ taken_date: `${date} 00:00:00`, time_type: part })),
  leave_type: { code: policy.code },
  status,
})
