import type { Id } from '../api/byValue'
import { asItCame, flag, id, maybe, moment, number, record, text, type ValueOf } from '../api/readers'
import { RequestStatus } from '../ui/requestStatus'
import type { ApprovalStep } from './ApprovalRoute'

/** An approver's part in the decision, as the server writes it. */
export const approval = record({
  /** Missing once the approver's account was closed. */
  user: maybe(record({ name: text })),
  approval_status: number,
  on_behalf_by: text,
  remarks: text,
  company_position_name: text,
  company_name: text,
  created_at: moment,
  /** When it was decided. */
  updated_at: moment,
  is_rejected_by_admin: flag,
})
export type Approval = ValueOf<typeof approval>

/** The same as a step of the timeline. */
export const stepOf = ({ user, company_name, ...step }: Approval): ApprovalStep => ({
  ...step,
  user_name: user?.name ?? '',
  companyName: company_name,
})

/** Whether a request waits for somebody who has left. Those who decided before they left do no harm. */
export const lacksApprover = (
  status: number | undefined,
  approvals: Pick<Approval, 'user' | 'approval_status'>[],
): boolean =>
  status === RequestStatus.pending &&
  approvals.some(({ user, approval_status }) => !user && approval_status === RequestStatus.pending)

const approvalRecord = record({
  company_approval_routing_request_id: id,
  is_editable: flag,
  request_details: maybe(record({})),
  details: asItCame,
})

/** What a record says, without the fields that it leaves open. */
const said = (value: unknown) =>
  Object.entries(record({})(value)).filter(([, field]) => maybe(asItCame)(field) !== undefined)

/** Said of a request around it, these come first. All else there may speak of the approver, and only fills gaps. */
const FIRST = ['cancellation', 'company_name', 'submitted_on_behalf_by', 'request_by']

/**
 * A request as its owner gets it, and as an approver does: in `request_details`, with `approval`, which names what is
 * decided on, around it. Some of what stands around it may do so in a record `details`.
 */
export function unwrapRequest(data: unknown): { request: unknown; approval?: { id: Id; isAwaited: boolean } } {
  const { company_approval_routing_request_id, is_editable, request_details, ...rest } = approvalRecord(data)
  if (!request_details) return { request: data }
  const around = [...said(rest), ...said(rest.details)]
  const first = around.filter(([field]) => FIRST.includes(field))
  return {
    request: Object.fromEntries([...around, ...said(request_details), ...first]),
    approval: { id: company_approval_routing_request_id, isAwaited: is_editable },
  }
}

/**
 * The status of a request in the list of an approver. While it waits for further approvers, the row shows how this one
 * has decided.
 */
export const approverStatus = (isAwaited: boolean, own: number | undefined, request: number | undefined) =>
  isAwaited ? RequestStatus.pending : request === RequestStatus.pending ? own : request
