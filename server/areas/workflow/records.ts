/*
 * Turns workflow templates and requests into the records that the application reads. Lists get a
 * short row and single requests a full record, and owner and approver share the parts that are the
 * same for both. They differ in the number by which they know a request: the owner has the
 * request's own, the approver that of the turn.
 */
import dayjs from 'dayjs'

import { now } from '../../clock'
import { type Approval, approvalRecord, awaited, Status } from '../../requests/approvals'
import type { Turn } from '../../requests/teamRequests'
import type { FilledField, Period, WorkflowRequest } from './requests'
import type { Template } from './templates'
import { workflowModule } from './workflowModule'

/** In which an approver should have decided. */
const DAYS_TO_DECIDE = 14

export const templateRecord = ({ id, name }: Template) => ({ workflow_template_id: id, display_name: name })

/**
 * Each option is wrapped in an object of its own, as the list of choices is sent in that form.
 */
export const fieldRecords = ({ fields }: Template) =>
  fields.map(({ id, label, type, isMandatory, options }) => ({
    field_id: id,
    label,
    field_type: type,
    is_mandatory: isMandatory,
    select_values: options.map((value) => ({ value })),
  }))

const rowOf = (request: WorkflowRequest) => ({
  display_name: request.template.name,
  request_code: workflowModule.describe(request).code,
  request_status: request.status,
})

/**
 * Null stands both for a request that waits for nobody and for a step without an approver.
 */
function awaitedName(request: WorkflowRequest) {
  const approver = awaited(request)?.approver
  return approver ? { name: approver.name } : null
}

/** A request in the lists of its owner. */
export const ownItem = (request: WorkflowRequest) => ({
  user_workflow_request_id: request.id,
  ...rowOf(request),
  status: request.status,
  approval_pending: awaitedName(request),
  created_at: request.submittedAt,
})

const requester = ({ person }: WorkflowRequest) => ({ name: person.name, employee_id: person.employeeNumber })

/** The same in the list of an approver. */
export const approvalItem = ({ id, request, approval, isOpen }: Turn<WorkflowRequest>) => ({
  company_approval_routing_request_id: id,
  is_editable: isOpen,
  status: approval.status,
  approval_pending: awaitedName(request),
  created_at: request.submittedAt,
  details: { ...rowOf(request), user: requester(request) },
})

/** Such as "1 day 2 hours 30 minutes". */
export function lengthOf({ start, end }: Period): string {
  const minutes = dayjs(end).diff(start, 'minutes')
  // For 1590 minutes this gives 1 day, 26 % 24 = 2 hours and 30 minutes.
  const parts = { day: Math.floor(minutes / 1440), hour: Math.floor(minutes / 60) % 24, minute: minutes % 60 }
  // Parts that are zero are left out, so a full day is "1 day". If start and end are equal nothing
  // remains, and "0 minutes" is said instead.
  const words = Object.entries(parts)
    .filter(([, count]) => count > 0)
    .map(([unit, count]) => `${count} ${unit}${count === 1 ? '' : 's'}`)
  return words.join(' ') || '0 minutes'
}

/**
 * A period is the one kind of value that is an object, so it alone gets a total time. Null has to
 * be ruled out first, since its typeof is "object" too.
 */
const filledRecord = ({ field, value }: FilledField) => ({
  field_id: field.id,
  label: field.label,
  field_type: field.type,
  field_value: value,
  total_time: value && typeof value === 'object' ? lengthOf(value) : undefined,
})

function stepRecord(approval: Approval, isRejectedByAdmin = false) {
  // The time of creation is dropped from a step, which tells when it was decided instead, or null
  // while it is open.
  const { created_at, ...record } = approvalRecord(approval)
  return {
    ...record,
    updated_at: approval.decidedAt ?? null,
    is_rejected_by_admin: isRejectedByAdmin && approval.status === Status.rejected,
  }
}

/**
 * A request that is no longer pending counts as in time, however long it took. A pending one is
 * measured in full days: after 13 days and 23 hours it still is, after 14 days it isn't.
 */
const isInTime = ({ status, submittedAt }: WorkflowRequest) =>
  status !== Status.pending || now().diff(submittedAt, 'days') < DAYS_TO_DECIDE

const requestRecord = (request: WorkflowRequest) => ({
  company_leave_template_id: request.template.id,
  ...rowOf(request),
  company_name: request.person.employer.name,
  created_at: request.submittedAt,
  is_within_deadline: Number(isInTime(request)),
  user: requester(request),
  request_by: request.submittedBy?.name ?? null,
  details: request.filled.map(filledRecord),
  approvals: request.approvals.map((approval) => stepRecord(approval, request.isRejectedByAdmin)),
})

/** A request in full, for its owner. */
export const ownRequestRecord = (request: WorkflowRequest) => ({
  user_workflow_request_id: request.id,
  ...requestRecord(request),
})

/** The same for an approver, who knows it by another number. */
export function approvalRequestRecord({ id, request, isOpen }: Turn<WorkflowRequest>) {
  // The deadline is lifted out of the details, because an approver's record has it at the top,
  // beside is_editable.
  const { is_within_deadline, ...request_details } = requestRecord(request)
  return {
    company_approval_routing_request_id: id,
    is_editable: isOpen,
    is_within_deadline,
    request_details,
  }
}
