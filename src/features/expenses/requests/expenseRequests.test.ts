/*
 * Checks how a claim from the server becomes a row, for its owner and for an approver, and which
 * event names the lists use. Items go through `expenseRequestItem` first, so numbers and flags
 * that arrive as text are covered too. The two makers below mirror the two sets of field names
 * that a claim can come with.
 */
import { managerDetails } from '../../../requests/ManagerDetails'
import { requestContext, type RequestKind } from '../../../requests/RequestListContext'
import { firstExpenseRequests } from '../earlier/firstExpenseRequests'
import { type ExpenseRequestItem, expenseRequestItem, expenseRequests, rowOf } from './expenseRequests'

/**
 * The total is text on purpose: "1250.5" has to be read as a number and written as "1250.50".
 */
const common = { expense_category_id: 1, total_amount: '1250.5', approval_pending: { name: 'Farid' } }

/**
 * A claim with the field names that its owner gets.
 */
const own = (status: number | string, more: object = {}) =>
  expenseRequestItem({
    ...common,
    user_expense_request_id: 7,
    display_name: 'Client Meals',
    request_code: 'EX-7',
    currency: 'MYR',
    created_at: '2024-03-01 08:00:00',
    status,
    ...more,
  })

// `approvalPending` is kept only for a pending row with a named person, so status 1 drops Farid
// and so does an empty name. In the withdrawn list the status goes first, and the name with it.
it.each([
  [
    'a pending claim, with who has to decide',
    'my_requests',
    own('0'),
    { request_status: 0, approvalPending: { name: 'Farid' } },
  ],
  [
    'one that waits for nobody',
    'my_requests',
    own(0, { approval_pending: { name: '' } }),
    { approvalPending: undefined },
  ],
  ['a paid one', 'my_requests', own(3, { is_within_deadline: 1 }), { request_status: 3, displayIcon: false }],
  [
    'one that came late',
    'my_requests',
    own(1, { is_within_deadline: '0' }),
    { approvalPending: undefined, displayIcon: true },
  ],
  [
    'a withdrawn one, whatever its status, without a tag',
    'withdrawn_request',
    own(0),
    { request_status: undefined, approvalPending: undefined },
  ],
] satisfies [string, RequestKind, ExpenseRequestItem, object][])('lists %s to its owner', (_, kind, item, row) => {
  const texts = { heading: 'Client Meals', subHeading: 'EX-7', leftValue: 'MYR 1250.50' }
  // Fields that aren't listed, such as `timeStamp`, go unchecked, but one expected to be undefined
  // is compared.
  expect(rowOf(item, requestContext('expense', kind))).toMatchObject({ ...texts, ...row })
})

/**
 * The same claim with the field names for an approver. The approval step has the id 70 and the
 * claim 7.
 */
const asked = (status: number, more: object = {}) =>
  expenseRequestItem({
    ...common,
    company_approval_routing_request_id: 70,
    expense_request_id: 7,
    employee_name: 'Aina',
    employee_number: 'CEF0017',
    expense_display_name: 'Client Meals',
    expense_request_code: 'EX-7',
    currency_code: 'MYR',
    request_date: '2024-03-01 08:00:00',
    status,
    ...more,
  })

// An editable claim is shown as pending; otherwise its own status counts. The last case therefore
// stays at 1, although others still have to decide.
it.each([
  ['what the user may decide now', asked(0, { is_editable: true }), 0],
  ["another's turn, on which nobody has decided", asked(0, { is_editable: false }), 0],
  ['what the user has approved, while others still have to', asked(1, { is_editable: 0 }), 1],
])('lists %s to an approver', (_, item, request_status) => {
  expect(rowOf(item, requestContext('expense', 'team_requests'))).toMatchObject({
    heading: 'Aina (CEF0017)',
    subHeading: 'Client Meals (EX-7)',
    leftValue: 'MYR 1250.50',
    request_status,
  })
})

// "0.00" must be read as zero, which `totalOf` passes over in favour of the 12.5.
it('writes the amount of a receipt where the total is missing', () => {
  const item = own(0, { total_amount: '0.00', expense_total_amount: '12.5' })
  expect(rowOf(item, requestContext('expense', 'my_requests')).leftValue).toBe('MYR 12.50')
})

it('separates thousands on the first lists', () => {
  const { leftValue } = firstExpenseRequests.toRow(own(0), requestContext('expense', 'my_requests'))
  expect(leftValue).toBe('MYR 1,250.50')
})

it('names the events as the reports know them', () => {
  // Without a manager the context gets undefined, which selects the user's own names.
  const eventsOf = (kind: RequestKind, manager?: object) =>
    expenseRequests.events(requestContext('expense', kind, manager && managerDetails(manager)), 'on_hold')
  expect(eventsOf('my_requests')).toMatchObject({
    filter: 'click_expenses_on_hold',
    openDates: 'click_history_my_requests_expense',
    clearDates: 'click_x_history_expenses',
  })
  expect(eventsOf('team_requests', { employment_info_id: 1 })).toMatchObject({
    filter: 'click_team_expenses_on_hold_on_behalf',
    cancelDates: 'click_cancel_history_teamexp_on_behalf',
    clearDates: 'click_x_history_team_expenses_on_behalf',
  })
})
