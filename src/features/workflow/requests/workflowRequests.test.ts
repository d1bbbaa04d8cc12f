/*
 * Checks how raw server data becomes list rows, event names and the full request. The same request
 * is fed in as its owner gets it and as an approver does, nested under `details` in lists and
 * under `request_details` in full. Both must end in the same shape.
 */
import { requestContext, type RequestKind } from '../../../requests/RequestListContext'
import { readRequest } from './WorkflowRequest'
import { rowOf, workflowRequestItem, workflowRequests } from './workflowRequests'

/**
 * The status is text here, while the rows are expected to have the number 0, so the conversion by
 * the readers is covered too.
 */
const listed = { display_name: 'Laptop Request', request_code: 'WF-7', request_status: '0' }
const grace = { name: 'Grace' }

// The pending approver shows only while the item's own `status` is 0: the first row keeps Grace,
// the second, with status 1, drops her.
test.each([
  [
    'its owner',
    { ...listed, user_workflow_request_id: 7, status: 0, approval_pending: grace },
    { heading: 'Laptop Request', subHeading: 'WF-7', approvalPending: grace },
  ],
  [
    'an approver who has decided',
    {
      company_approval_routing_request_id: 70,
      status: 1,
      approval_pending: grace,
      details: { ...listed, user: { name: 'Aina', employee_id: 'FD0018' } },
    },
    { heading: 'Aina (FD0018)', subHeading: 'Laptop Request (WF-7)', approvalPending: undefined },
  ],
  [
    'an approver of somebody without a number',
    { company_approval_routing_request_id: 70, details: { ...listed, user: { name: 'Aina', employee_id: null } } },
    { heading: 'Aina' },
  ],
])('a request is listed to %s', (_, item, row) => {
  expect(rowOf(workflowRequestItem(item))).toMatchObject({ ...row, request_status: 0 })
})

test('lists and their events are named as the reports know them', () => {
  const eventsOf = (kind: RequestKind) => workflowRequests.events(requestContext('workflow', kind), 'all')
  expect(eventsOf('my_requests').filter).toBe('click_workflow_all')
  expect(eventsOf('team_requests').filter).toBe('click_team_workflow_all')
  expect(workflowRequests.firebase(requestContext('workflow', 'withdrawn_request'))).toEqual({
    sceneName: 'withdrawn_workflow_screen',
    className: 'WorkflowScreen',
    logEvent: 'view_withdrawn_workflow_screen',
  })
})

// For the approver the outer deadline wins, '0' over the inner 1, so the request is overdue;
// `approvals` and `user` come from the inner record instead. An empty answer counts as not
// overdue.
test.each([
  ['its owner', { ...listed, is_within_deadline: 1, details: null }, { request_code: 'WF-7', isOverdue: false }],
  [
    'an approver',
    {
      company_approval_routing_request_id: 70,
      is_within_deadline: '0',
      approvals: [],
      user: { name: 'Farid' },
      request_details: {
        ...listed,
        is_editable: true,
        is_within_deadline: 1,
        approvals: [{ approval_status: 0 }],
        user: { name: 'Aina' },
      },
    },
    {
      request_code: 'WF-7',
      approval: { id: 70, isAwaited: true },
      isOverdue: true,
      approvals: [{ approval_status: 0 }],
      user: { name: 'Aina' },
    },
  ],
  ['nobody', '', { isOverdue: false, approvals: [] }],
])('a request in full has one shape for %s', (_, data, request) => {
  // Details that are null or absent must both come out as an empty list.
  expect(readRequest(data)).toMatchObject({ ...request, details: [] })
})
