import type { Id } from '../../../api/byValue'
import { type DraftKind, draftStore } from '../../../requests/draftStore'
import type { PickedAttachment } from '../../../ui/attachments'
import type { ClaimForm } from './ClaimForm'

export interface ClaimDraft<Form extends ClaimForm> {
  company_expense_policy_id: Id
  policy_display_name: string
  /** What the claim comes to, as "12.50". */
  amount: string
  /** Its attachments are kept apart. */
  form: Form
}

/** The unfinished claims of one kind. */
export const claimDrafts = <Form extends ClaimForm>(kind: DraftKind) =>
  draftStore<ClaimDraft<Form>, PickedAttachment>(kind)

export type ClaimDrafts<Form extends ClaimForm> = ReturnType<typeof claimDrafts<Form>>
