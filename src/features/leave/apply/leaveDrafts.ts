import { draftStore } from '../../../requests/draftStore'
import type { PickedAttachment } from '../../../ui/attachments'
import type { EnteredLeave } from './LeaveApplication'

export interface LeaveDraft extends Omit<EnteredLeave, 'attachments'> {
  /** Finds the policy among those that the server gives. */
  policyKey: string
  policy_display_name: string
}

export const leaveDrafts = draftStore<LeaveDraft, PickedAttachment>('LeaveSchema')
