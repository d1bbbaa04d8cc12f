import { type Approval, approvalBy, awaited, type Decidable } from '../approvals'
import type { Person } from '../people'
import type { Call } from '../routes'
import type { LeaveRequest } from './requests'

/** What an approver is, or was, asked to decide: a request, or its cancellation. */
export interface Turn {
  request: LeaveRequest
  decidable: Decidable
  approval: Approval
  sentAt: string
  /** The approver may decide now. */
  isOpen: boolean
}

/** All that has come to an approver so far. Nobody decides on their own requests, also not in the place of another. */
export const turnsOf = ({ company, person }: Call, approver: Person): Turn[] =>
  company.leave.requests.flatMap((request) =>
    [request, request.cancellation].flatMap((decidable) => {
      const approval = decidable && approvalBy(decidable, approver)
      if (!approval) return []
      const isOpen = awaited(decidable) === approval && request.person !== person && !request.fault
      return { request, decidable, approval, sentAt: decidable.submittedAt, isOpen }
    }),
  )
