import { now, writeTime } from '../clock'
import type { Person } from '../people'

/** The states of a request, as the application knows them. */
export const Status = { withdrawn: -2, rejected: -1, pending: 0, approved: 1 }

/** One approver's part in the decision. */
export interface Approval {
  /** Nobody, once the account was closed. */
  approver?: Person
  status: number
  remarks: string
  /** Who decided in the approver's place. */
  decidedBy?: Person
  /** When the request came to the approver. */
  since: string
  decidedAt?: string
}

/** What approvers decide on, one after the other. */
export interface Decidable {
  id: number
  status: number
  approvals: Approval[]
}

/**
 * The part of each approver, in their order from 0, has a number of its own. That of a request may be another request's
 * approval.
 */
export const approvalId = ({ id }: Pick<Decidable, 'id'>, step = 0): number => 500 + id + step * 1_000_000

export const timestamp = () => writeTime(now())

/**
 * Starts the way of a request. The manager decides, then the head of the department where that is somebody else. The
 * very top needs no approval.
 */
export function startApproval({ manager }: Person, since: string): Pick<Decidable, 'status' | 'approvals'> {
  const head = manager?.manager?.manager && manager.manager
  const approvers = [manager, head].filter((approver) => approver !== undefined)
  return {
    status: approvers.length > 0 ? Status.pending : Status.approved,
    approvals: approvers.map((approver) => ({ approver, status: Status.pending, remarks: '', since })),
  }
}

/** The one whose decision is awaited. */
export const awaited = ({ status, approvals }: Decidable): Approval | undefined =>
  status === Status.pending ? approvals.find((approval) => approval.status === Status.pending) : undefined

/** The part of an approver, once the request has come so far. */
export const approvalBy = ({ approvals }: Decidable, person: Person): Approval | undefined =>
  approvals.find(
    ({ approver }, index) =>
      approver === person && approvals.slice(0, index).every(({ status }) => status === Status.approved),
  )

/** What the list of an approver says: how they decided while others still have to, and then how it ended. */
export const statusFor = ({ status }: Decidable, approval: Approval): number =>
  status === Status.pending ? approval.status : status

/** Takes the decision that is awaited. `by` may stand in for the approver. */
export function decide(request: Decidable, isApproved: boolean, remarks: string, by?: Person) {
  const approval = awaited(request)
  if (!approval) return
  Object.assign(approval, { status: isApproved ? Status.approved : Status.rejected, remarks, decidedAt: timestamp() })
  if (by !== approval.approver) approval.decidedBy = by
  const next = awaited(request)
  if (isApproved && next) next.since = timestamp()
  else request.status = approval.status
}

export const approvalRecord = ({ approver, status, remarks, decidedBy, since }: Approval) => ({
  user: approver && { name: approver.name },
  approval_status: status,
  remarks: remarks || null,
  on_behalf_by: decidedBy?.name ?? null,
  company_position_name: approver?.title ?? '',
  company_name: approver?.employer.name ?? '',
  created_at: since,
})
