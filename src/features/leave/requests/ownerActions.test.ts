/*
 * Checks what the owner of a leave request is offered: which action fits its state, from where it
 * can be sent again and when the balance forbids that. Requests are built by the real reader from
 * a few fields, so the rules see the values they would get from a reply.
 */
import { leaveRequest } from './LeaveRequest'
import { canSendAgain, hasBalance, ownerActionOf } from './ownerActions'

/**
 * Approved leave unless a case overrides it, so each row of the table names just what differs.
 */
const request = (more: object) => leaveRequest({ request_status: 1, request_type: 1, ...more })

it.each([
  ['approved leave', {}, 'cancel, cancel_leave'],
  ['approved replacement credit', { request_type: 3 }, undefined],
  ['a pending request', { request_status: 0 }, 'withdraw, withdraw_leave'],
  ['an awaited cancellation', { cancellation: { status: 0 } }, 'withdraw, withdraw_cancellation'],
  ['a rejected cancellation', { cancellation: { status: -1 } }, undefined],
  ['a rejected request', { request_status: -1 }, undefined],
])('offers the owner what can be done with %s', (_, more, texts) => {
  const action = ownerActionOf(request(more))
  // Compares the last parts of the two keys, as in `cancel, cancel_leave`. Without an action the
  // `&&` yields undefined, which is what those rows expect.
  expect(action && [action.text, action.question].map((key) => key.split('.').at(-1)).join(', ')).toBe(texts)
})

it('sends a rejected request again from anywhere, a withdrawn one from the list of those', () => {
  const withdrawn = request({ request_status: -2, withdrawn_at: '2024-03-01 08:00:00' })
  expect([canSendAgain(request({ request_status: -1 })), canSendAgain(withdrawn)]).toEqual([true, false])
  expect([canSendAgain(withdrawn, true), canSendAgain(request({}), true)]).toEqual([true, false])
})

it.each([
  [0.004, false],
  ['0.00', false],
  ['7.50', true],
  [undefined, true],
])('takes a balance of %s for %s', (balance, isEnough) => {
  // The balance in the request itself may be older.
  const sent = request({
    balance: 5,
    details: [{ taken_date: '2024-03-01 00:00:00' }],
    leave_policy_details: { balance },
  })
  expect(hasBalance(sent, '2024-05-06')).toBe(isEnough)
  // The balance is only this year's.
  expect(hasBalance(sent, '2025-01-06')).toBe(true)
})
