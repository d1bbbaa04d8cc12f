import { list, record, text, type ValueOf } from '../../../api/readers'
import { draftStore } from '../../../requests/draftStore'
import { leaveDay } from '../LeaveDay'
import { type LeavePolicy, policyKey } from '../LeavePolicy'
import type { EnteredLeave } from './LeaveApplication'

const leaveDraft = record({
  /** Finds the policy among those that the server gives. */
  policyKey: text,
  policy_display_name: text,
  days: list(leaveDay),
  description: text,
})
export type LeaveDraft = ValueOf<typeof leaveDraft>

export const leaveDrafts = draftStore<LeaveDraft>('LeaveSchema', leaveDraft)

/** What an application for leave is kept as. */
export const writeDraft = (policy: LeavePolicy, { days, description, attachments }: EnteredLeave) => ({
  content: { policyKey: policyKey(policy), policy_display_name: policy.display_name, days, description },
  attachments,
})
