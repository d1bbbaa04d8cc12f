/*
 * Reads workflow templates, creates and withdraws requests, and handles their approval. Lists take
 * only a query string, while details and decisions need an `id` in the path as well.
 */
import { createController } from '../api/createController'

/**
 * A decision goes to `requests/{{id}}`, although the approvals are read from `approval-requests`.
 * `clear_workflow_approval_request` has no route: it dispatches its bare type without a call, so
 * the store can drop what it holds.
 */
export const workflowActionExecute = createController('v1/users/workflow/', {
  get_workflow_template: ['WORKFLOW_GET_WORKFLOW_TEMPLATE', 'GET company-workflow-templates?{{queryString}}'],
  get_workflow_template_details: [
    'WORKFLOW_GET_WORKFLOW_TEMPLATE_DETAILS',
    'GET company-workflow-templates/{{id}}?{{queryString}}',
  ],
  post_create_request: ['WORKFLOW_POST_CREATE_REQUEST', 'POST requests?{{queryString}}', 'data'],
  get_requests: ['WORKFLOW_GET_REQUESTS', 'GET requests?{{queryString}}'],
  get_request_detail: ['WORKFLOW_GET_REQUEST_DETAIL', 'GET requests/{{id}}?{{queryString}}'],
  get_workflow_approval_request: ['WORKFLOW_GET_APPROVAL_REQUESTS', 'GET approval-requests?{{queryString}}'],
  get_workflow_approval_request_summary: [
    'WORKFLOW_GET_APPROVAL_REQUEST_SUMMARY',
    'GET approval-requests/{{id}}?{{queryString}}',
  ],
  post_approve_reject_workflow_request: [
    'WORKFLOW_POST_APPROVE_REJECT_REQUEST',
    'POST requests/{{id}}/approve-reject-request?{{queryString}}',
    'data',
  ],
  delete_request: ['WORKFLOW_DELETE_REQUEST', 'DELETE requests/{{id}}/withdraw?{{queryString}}', 'data'],
  clear_workflow_approval_request: ['WORKFLOW_CLEAR_APPROVAL_REQUESTS'],
})
