/*
 * Checks how a listed leave request becomes a row, once as its owner's list delivers it and once
 * as an approver's does, and which number opens it. The items pass through the real reader first,
 * so statuses given as text, such as '1', must come out as numbers. A last test pins two event
 * names letter by letter, as a tidier spelling would break the reports.
 */
import { managerDetails } from '../../../requests/ManagerDetails'
import { requestContext, type RequestKind } from '../../../requests/RequestListContext'
import { leaveRequestItem, leaveRequests, rowOf } from './leaveRequests'

const line = { display_name: 'Annual Leave', request_code: 'LV-7', date_start: '2024-03-01', date_end: '2024-03-05' }
/**
 * Builds an owner's item, which has no `details`. The two numbers differ so that the test can tell
 * that 7, the request's own, is preferred to 70, and the empty `created_at` forces the time stamp
 * to fall back on `updated_at`.
 */
const own = (request_status: number | string, cancelled?: number | string) =>
  leaveRequestItem({
    ...line,
    user_leave_request_id: 7,
    company_approval_routing_request_id: 70,
    request_status,
    cancellation: cancelled === undefined ? null : { status: cancelled },
    created_at: '',
    updated_at: '2024-02-01 08:00:00',
  })

it.each([
  ['a pending request', own(0), 'Annual Leave', 0],
  ['an awaited cancellation', own('1', '0'), 'Annual Leave Cancellation', 0],
  ['a rejected cancellation', own(1, -1), 'Annual Leave Cancellation', -1],
  ['a withdrawn request, which carries no tag', own(-2), 'Annual Leave', undefined],
])('lists %s to its owner', (_, item, heading, request_status) => {
  const dates = { leftValue: '1 Mar 2024', rightValue: '5 Mar 2024', timeStamp: '2024-02-01 08:00:00' }
  expect(rowOf(item)).toMatchObject({ heading, subHeading: 'LV-7', request_status, ...dates })
  expect(leaveRequests.idOf(item)).toBe(7)
})

const grace = { name: 'Grace' }
/**
 * Builds an approver's item. `status` is this approver's own decision and `request_status` that of
 * the whole request, so 1 with 0 means approved here but still waiting for Grace.
 */
const asked = (status: number | string, request_status: number | string, more: object = {}) =>
  leaveRequestItem({
    company_approval_routing_request_id: 70,
    request_type: 1,
    status,
    approval_pending: grace,
    details: { ...line, date_end: '', user: { name: 'Aina' }, request_status, details: [{ time_type: 1 }] },
    ...more,
  })

it.each([
  [
    'what the user may decide now',
    asked(0, 0, { is_editable: true }),
    { request_status: 0, approvalPending: undefined },
  ],
  ['what waits for the next approver', asked('1', '0'), { request_status: 1, approvalPending: grace }],
  ['what another has rejected', asked(1, -1), { request_status: -1, approvalPending: undefined }],
  [
    'a cancellation that the user has rejected',
    asked(-1, 1, { request_type: 2 }),
    { subHeading: 'Annual Leave Cancellation (LV-7)', request_status: -1 },
  ],
  ['a morning', asked(0, 0), { heading: 'Aina', subHeading: 'Annual Leave Request (LV-7)', amShift: true }],
])('lists %s to an approver', (_, item, row) => {
  // The end is empty in these items, as it may be for a single day, and must stay empty rather
  // than repeat the start.
  expect(rowOf(item)).toMatchObject({ ...row, leftValue: '1 Mar 2024', rightValue: '' })
  expect(leaveRequests.idOf(item)).toBe(70)
})

it('names the events as the reports know them', () => {
  const manager = managerDetails({ employment_info_id: 1 })
  // Handing over a manager puts the context on behalf of someone, which switches to the second
  // spelling.
  const eventsOf = (kind: RequestKind, actingFor?: typeof manager) =>
    leaveRequests.events(requestContext('leaves', kind, actingFor), 'all')
  expect(eventsOf('withdrawn_request').openRequest).toBe('click_withdrawn_leaves_item')
  expect(eventsOf('team_requests', manager).openRequest).toBe('click_teamon_behalf_leaves_item')
})
