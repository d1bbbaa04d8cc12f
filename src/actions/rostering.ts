/*
 * Fetches the rostering sign-on address, lists overtime claims and decides on one claim. The
 * decision needs `ot_claim_id`, not `id`, among its parameters.
 */
import { createController } from '../api/createController'

export const rosteringActionExecute = createController('v1/rostering/', {
  get_rosteringURL: ['ROSTERING_GET_ROSTERING_URL', 'GET rostering-sso?{{queryString}}'],
  get_overtimeClaimList: ['ROSTERING_GET_OVERTIMECLAIM_LIST', 'GET overtime-claim-requests?{{queryString}}'],
  post_approveRejectClaim: [
    'ROSTERING_POST_APPROVE_REJECT_CLAIM',
    'POST overtime-claim-requests/approve-reject/{{ot_claim_id}}',
  ],
})
