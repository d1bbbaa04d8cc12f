/*
 * Connects leave to the general request code: where its requests are kept and how one reads, with
 * a code like LV2024-00007 for request 7.
 */
import type { RequestModule } from '../../requests/requestModule'
import { daysText, type LeaveRequest, lengthOf, yearOf } from './requests'

export const leaveModule: RequestModule<LeaveRequest> = {
  key: 'leaves',
  link: 'leave',
  noun: 'Leave request',
  requestsOf: ({ leave }) => leave.requests,
  describe: ({ id, policy, days }) => ({
    title: policy.name,
    subject: `${daysText(lengthOf(days))} of ${policy.name}`,
    code: `LV${yearOf(days)}-${String(id).padStart(5, '0')}`,
    dates: days.map(({ date }) => date),
  }),
}
