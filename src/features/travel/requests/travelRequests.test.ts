/*
 * Checks how a trip's record becomes a row for its owner and for an approver, and which query asks
 * for what waits for a manager. The records pass through travelRequestItem first, so its readers
 * are tested along with rowOf. own puts the trip's fields at the top, while asked nests them in
 * travel_request_details, which is what sends rowOf down the approver's branch.
 */
import { listQuery } from '../../../requests/listQuery'
import { managerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { rowOf, travelRequestItem, travelRequests } from './travelRequests'

/**
 * Shared by both shapes. rowOf leaves rightValue empty for a travel_type read as 'one_way', which
 * the case with '1' expects although an end is given.
 */
const trip = {
  request_code: 'TR-7',
  travel_type: 0,
  travel_type_string: 'Return',
  travel_location: 'Ipoh - Penang',
  start: '2024-03-01',
  end: '2024-03-05',
  created_at: '2024-02-01 08:00:00',
}
/**
 * What is in more is spread last, so a case can override a field of the trip.
 */
const own = (request_status: number, more?: object) => travelRequestItem({ ...trip, request_status, ...more })
const [mine, theirs, withdrawn] = [{ request_type_id: 1 }, { request_type_id: 2 }, { request_type_id: 3 }] as const

it.each([
  ['a pending trip', own(0), { heading: 'TR-7 (Return)', request_status: 0, rightValue: '5 Mar 2024' }],
  ['a one-way trip without its last day', own(1, { travel_type: '1' }), { request_status: 1, rightValue: '' }],
  [
    'one that the travel desk took back',
    own(-2, { withdraw_by_travel_desk: '1' }),
    { heading: 'TR-7 (Return) (Edited)' },
  ],
])('lists %s to its owner', (_, item, row) => {
  // toMatchObject compares just the fields named, so each case lists only what sets it apart.
  expect(rowOf(item, mine)).toMatchObject({ subHeading: 'Ipoh - Penang', leftValue: '1 Mar 2024', ...row })
})

it('gives no tag to what is listed as withdrawn, whatever its status', () => {
  expect(rowOf(own(0), withdrawn).request_status).toBeUndefined()
})

const grace = { name: 'Grace' }
/**
 * status is the approver's own decision, request_status that of the whole trip. Both are unknown
 * so that a case may pass text such as '1'.
 */
const asked = (status: unknown, request_status: unknown, more?: object) =>
  travelRequestItem({
    status,
    approval_pending: grace,
    request_user_details: { user: { name: 'Aina', employee_number: 'E17' } },
    travel_request_details: { ...trip, request_status },
    ...more,
  })

// The name of who is awaited stays only while both are 0: asked('1', '0') loses it, because this
// approver has already decided.
it.each([
  ['what the user may decide now', asked(0, 0, { is_editable: 1 }), { request_status: 0, approvalPending: grace }],
  ['what they approved and others have not', asked('1', '0'), { request_status: 1, approvalPending: undefined }],
  ['what still waits for others before it comes to them', asked(0, 0), { request_status: 0, approvalPending: grace }],
  ['what another has rejected', asked(1, -1), { request_status: -1, approvalPending: undefined }],
])('lists %s to an approver', (_, item, row) => {
  expect(rowOf(item, theirs)).toMatchObject({ heading: 'Aina (E17)', subHeading: 'TR-7 (Return)', ...row })
})

// Status 0 grows to 0 and -4 in the query, and the & in the search is encoded, or it would begin a
// new parameter.
it('asks for what waits for a manager, cancellations included', () => {
  const context = requestContext('travels', 'team_requests', managerDetails({ employment_info_id: 57 }))
  expect(listQuery(travelRequests, context, { status: 0, dates: null, search: 'a&b' }, 2)).toBe(
    '&pa_manager_employment_id=57&page=2&status[]=0&status[]=-4&search_emp_name_email_code=a%26b',
  )
})
