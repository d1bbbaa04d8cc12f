import { type Decidable, decide } from './approvals'

/** What has become of the requests that are there from the start: everybody on their way has decided alike. */
export function decideAll(request: Decidable, isApproved: boolean, remarks = '') {
  for (const { approver } of request.approvals) decide(request, isApproved, remarks, approver)
}

/** All who could decide have left. */
export function loseApprovers({ approvals }: Decidable) {
  for (const approval of approvals) approval.approver = undefined
}
