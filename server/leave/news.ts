/*
 * Sends inbox messages about leave: to the approver whose decision is awaited, and to the owner
 * once a decision has been made. Both functions take a decidable that is either the request or its
 * cancellation and tell them apart by identity, so a copy of the request would be announced as a
 * cancellation.
 */
import { notify } from '../areas/inbox'
import { awaited, type Decidable } from '../approvals'
import type { Company } from '../company'
import type { Person } from '../people'
import { daysText, type LeaveRequest, lengthOf } from './requests'

/** "2 days of Annual Leave" */
const subject = ({ days, policy }: LeaveRequest) => `${daysText(lengthOf(days))} of ${policy.name}`

/** Tells the approver whose turn it is. */
export function askApprover(company: Company, request: LeaveRequest, decidable: Decidable) {
  const approver = awaited(decidable)?.approver
  const isCancellation = decidable !== request
  // Once no decision is awaited, there is nobody to tell.
  if (!approver) return
  notify(company, approver, {
    module: 'leaves',
    title: `${isCancellation ? 'Cancellation' : 'Leave request'} from ${request.person.preferredName}`,
    message: `${request.person.name} asks ${isCancellation ? 'to cancel' : 'for'} ${subject(request)}.`,
    link: `leave/3/${decidable.id}`,
  })
}

/** Tells the owner how it ended. */
export function tellOwner(
  company: Company,
  request: LeaveRequest,
  decidable: Decidable,
  by: Person,
  isApproved: boolean,
) {
  const outcome = isApproved ? 'approved' : 'rejected'
  const isCancellation = decidable !== request
  // The link leads to the request even when a cancellation was decided, unlike the approver's,
  // which carries the id of the decidable.
  notify(company, request.person, {
    module: 'leaves',
    title: `${isCancellation ? 'Cancellation' : request.policy.name} ${outcome}`,
    message: `${by.preferredName} ${outcome} ${isCancellation ? 'the cancellation of ' : ''}${subject(request)}.`,
    link: `leave/1/${request.id}`,
  })
}
