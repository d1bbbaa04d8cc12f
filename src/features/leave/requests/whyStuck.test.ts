/*
 * Checks that a pending request yields its own message when the approval flag is 0 or false, and
 * null when it is 1, missing or the request is withdrawn.
 */
import { leaveSummary } from './LeaveRequest'
import { whyStuck } from './whyStuck'

it.each([
  [0, 'The route has changed.'],
  [false, 'The route has changed.'],
  [1, null],
  [undefined, null],
])('says why nobody can decide where the approval is valid: %s', (is_valid_approval, reason) => {
  const request = { request_status: 0, is_valid_approval, is_valid_approval_message: 'The route has changed.' }
  expect(whyStuck(leaveSummary(request))).toBe(reason)
  expect(whyStuck(leaveSummary({ ...request, withdrawn_at: '2024-03-01 08:00:00' }))).toBeNull()
})
