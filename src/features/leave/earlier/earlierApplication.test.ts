/*
 * Checks that earlierApplication knows replacement credit by each of three signs, and finds the
 * days of a request that is sent again.
 */
import { earlierApplication } from './earlierApplication'

const policy = { display_name: 'Off Days', company_leave_replacement_policy_id: 31 }

test.each([
  ['leave', {}, false],
  ['credit, as the caller says', { isReplacementCredit: 1 }, true],
  ['credit, as the policy says', { selected_leave_type: { ...policy, is_replacement_policy: '1' } }, true],
  ['credit, as the request says', { selected_leave_type: { ...policy, request_type: 3 } }, true],
])('the earlier calendar asks for %s', (_, opened, is_replacement_policy) => {
  // The row is spread last, so its own selected_leave_type replaces the bare policy.
  const { selected_leave_type } = earlierApplication({ selected_leave_type: policy, ...opened })
  expect(selected_leave_type).toMatchObject({ ...policy, is_replacement_policy })
})

test('a request that is sent again may name only its first and its last day', () => {
  // Without details, the two ends become the days: 30 Dec 2026 turns into 2026-12-30.
  const request = { ...policy, startDate: '30 Dec 2026', endDate: '31 Dec 2026', description: 'Away' }
  const { entered } = earlierApplication({ selected_leave_type: request, isResubmitLeaves: true })
  expect(entered).toMatchObject({ days: [{ date: '2026-12-30' }, { date: '2026-12-31' }], description: 'Away' })
})
