/*
 * Turns a step in a request's life into an inbox message, either a question to the approver whose
 * approval is awaited or the outcome to the person who asked. Both functions take their wording
 * from the module's `describe`, so one text pattern serves leave, claims or anything else. They
 * speak of a cancellation whenever `decidable` is another object than `request`.
 */
import { notify } from '../areas/inbox/notify'
import type { Company } from '../company'
import type { Person } from '../people'
import { approvalId, awaited, type Decidable } from './approvals'
import type { RequestModule, StaffRequest } from './requestModule'

/** Tells the approver whose turn it is. */
export function askApprover<Request extends StaffRequest>(
  { key, link, noun, describe, openedBy }: RequestModule<Request>,
  company: Company,
  request: Request,
  decidable: Decidable = request,
) {
  const approval = awaited(decidable)
  // Compares identity, not content: a copy of the request passed here would be announced as a
  // cancellation.
  const isCancellation = decidable !== request
  // Sends nothing when no approval is awaited or its approver was cleared, as `loseApprovers`
  // does.
  if (!approval?.approver) return
  const { subject, info } = describe(request)
  notify(company, approval.approver, {
    module: key,
    title: `${isCancellation ? 'Cancellation' : noun} from ${request.person.preferredName}`,
    message: `${request.person.name} asks ${isCancellation ? 'to cancel' : 'for'} ${subject}.`,
    link: `${link}/3/${openedBy?.(decidable) ?? approvalId(decidable, decidable.approvals.indexOf(approval))}`,
    info,
  })
}

/** Tells the owner how it ended. */
export function tellOwner<Request extends StaffRequest>(
  { key, link, describe }: RequestModule<Request>,
  company: Company,
  request: Request,
  decidable: Decidable,
  by: Person,
  isApproved: boolean,
) {
  const { title, subject, info } = describe(request)
  const outcome = isApproved ? 'approved' : 'rejected'
  const isCancellation = decidable !== request
  notify(company, request.person, {
    module: key,
    title: `${isCancellation ? 'Cancellation' : title} ${outcome}`,
    message: `${by.preferredName} ${outcome} ${isCancellation ? 'the cancellation of ' : ''}${subject}.`,
    link: `${link}/1/${request.id}`,
    info,
  })
}
