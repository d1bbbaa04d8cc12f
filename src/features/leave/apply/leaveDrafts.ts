import { list, record, text, type ValueOf } from '../../../api/readers'
import { draftStore } from '../../../requests/draftStore'
import { leaveDay } from '../LeaveDay'

const leaveDraft = record({
  /** Finds the policy among those that the server gives. */
  policyKey: text,
  policy_display_name: text,
  days: list(leaveDay),
  description: text,
})
export type LeaveDraft = ValueOf<typeof leaveDraft>

export const leaveDrafts = draftStore<LeaveDraft>('LeaveSchema', leaveDraft)
