/*
 * Covers travel requests from creation to approval or withdrawal, along with the travel settings.
 * Lists take their filters as a query, while a detail takes its `{{queryString}}` as a piece of
 * the path.
 */
import { createController } from '../api/createController'

/**
 * Approving, rejecting and withdrawing need both `id` and `queryString`, and send them in the body
 * as well, since a DELETE has a body here too. The entries with `'data'` look there first for the
 * reason of a refusal; the lists and the bulk approval read `message`.
 */
export const travelActionExecute = createController('v1/users/travel/', {
  get_travelSettings: ['TRAVEL_GET_TRAVEL_SETTINGS', 'GET travel_settings'],
  get_travelRequestList: ['TRAVEL_GET_REQUEST_LIST', 'GET request?{{queryString}}'],
  get_approvedTravelRequestList: ['TRAVEL_GET_APPROVED_REQUEST_LIST', 'GET request/approved?{{queryString}}'],
  get_travelRequestDetail: ['TRAVEL_GET_REQUEST_DETAIL', 'GET request/{{queryString}}', 'data'],
  get_approvalRequestList: ['TRAVEL_GET_APPROVAL_REQUEST_LIST', 'GET approval-request?{{queryString}}'],
  get_approvalRequestDetail: ['TRAVEL_GET_APPROVAL_REQUEST_DETAIL', 'GET approval-request/{{queryString}}', 'data'],
  post_travelRequest: ['TRAVEL_POST_TRAVEL_REQUEST', 'POST request/create?{{queryString}}', 'data'],
  post_approveRejectRequest: [
    'TRAVEL_POST_APPROVE_REJECT_REQUEST',
    'POST approval-request/{{id}}/approve-or-reject?{{queryString}}',
    'data',
  ],
  delete_travelRequest: ['TRAVEL_DELETE_TRAVEL_REQUEST', 'DELETE request/{{id}}/withdraw?{{queryString}}', 'data'],
  get_travelWithdrawnRequestList: ['TRAVEL_GET_WITHDRAWN_TRAVEL_REQUEST_LIST', 'GET request/withdrawn?{{queryString}}'],
  post_travelBulkApprove: ['TRAVEL_POST_BULK_APPROVE', 'POST approval-request/bulk-approve?{{queryString}}'],
})
