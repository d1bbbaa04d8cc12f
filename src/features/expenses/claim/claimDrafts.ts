import type { Id } from '../../../api/byValue'
import type { Read } from '../../../api/readers'
import { type DraftKind, type DraftOwner, draftStore } from '../../../requests/draftStore'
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
export function claimDrafts<Form extends ClaimForm>(kind: DraftKind, readForm: Read<Form>) {
  const store = draftStore<ClaimDraft<Form>, PickedAttachment>(kind)
  return {
    ...store,
    list: async (owner: DraftOwner) =>
      (await store.list(owner)).map((draft) => ({ ...draft, form: readForm(draft.form) })),
  }
}

export type ClaimDrafts<Form extends ClaimForm> = ReturnType<typeof claimDrafts<Form>>
