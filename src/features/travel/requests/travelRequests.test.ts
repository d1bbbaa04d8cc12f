import { listQuery } from '../../../requests/listQuery'
import { requestContext } from '../../../requests/RequestListContext'
import { rowOf, type TravelRequestItem, travelRequests } from './travelRequests'

const trip = {
  request_code: 'TR-7',
  travel_type: 0,
  travel_type_string: 'Return',
  travel_location: 'Ipoh - Penang',
  start: '2024-03-01',
  end: '2024-03-05',
  created_at: '2024-02-01 08:00:00',
}
const own = (request_status: number, more: object = {}): TravelRequestItem => ({
  ...trip,
  user_travel_request_id: 7,
  request_status,
  ...more,
})

it.each([
  ['a pending trip', own(0), { heading: 'TR-7 (Return)', request_status: 0, rightValue: '5 Mar 2024' }],
  ['a one-way trip without its last day', own(1, { travel_type: '1' }), { request_status: 1, rightValue: '' }],
  [
    'one that the travel desk took back',
    own(-2, { withdraw_by_travel_desk: '1' }),
    { heading: 'TR-7 (Return) (Edited)' },
  ],
])('lists %s to its owner', (_, item, row) => {
  expect(rowOf(item, {})).toMatchObject({ subHeading: 'Ipoh - Penang', leftValue: '1 Mar 2024', ...row })
})

it('gives no tag to what is listed as withdrawn, whatever its status', () => {
  expect(rowOf(own(0), { isWithdrawn: true }).request_status).toBeNull()
})

const grace = { name: 'Grace' }
const asked = (status: number, request_status: number, more: object = {}): TravelRequestItem => ({
  company_approval_routing_request_id: 70,
  status,
  approval_pending: grace,
  request_user_details: { user: { name: 'Aina', employee_number: 'E17' } },
  travel_request_details: { ...trip, request_status },
  ...more,
})

it.each([
  ['what the user may decide now', asked(0, 0, { is_editable: 1 }), { request_status: 0, approvalPending: grace }],
  ['what they approved and others have not', asked(1, 0), { request_status: 1, approvalPending: null }],
  ['what still waits for others before it comes to them', asked(0, 0), { request_status: 0, approvalPending: grace }],
  ['what another has rejected', asked(1, -1), { request_status: -1, approvalPending: null }],
])('lists %s to an approver', (_, item, row) => {
  expect(rowOf(item, {})).toMatchObject({ heading: 'Aina (E17)', subHeading: 'TR-7 (Return)', ...row })
})

it('asks for what waits for a manager, cancellations included', () => {
  const context = requestContext('travels', 'team_requests', { employment_info_id: 57 })
  expect(listQuery(travelRequests, context, { status: 0, dates: null, search: 'a&b' }, 2)).toBe(
    '&pa_manager_employment_id=57&page=2&status[]=0&status[]=-4&search_emp_name_email_code=a%26b',
  )
})
