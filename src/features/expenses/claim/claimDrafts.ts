import { asItCame, id, maybe, type Read, record, text, type ValueOf } from '../../../api/readers'
import { type DraftKind, draftStore } from '../../../requests/draftStore'
import type { ClaimForm } from './ClaimForm'

const claimDraft = record({
  company_expense_policy_id: id,
  policy_display_name: text,
  /** What the claim comes to, as "12.50"; nothing where nobody knew it yet. */
  amount: maybe(text),
  /** Its attachments are kept apart. */
  form: asItCame,
})
export type ClaimDraft<Form extends ClaimForm> = ValueOf<typeof claimDraft> & { form: Form }

/** The unfinished claims of one kind. */
export const claimDrafts = <Form extends ClaimForm>(kind: DraftKind, readForm: Read<Form>) =>
  draftStore<ClaimDraft<Form>>(kind, (content) => {
    const draft = claimDraft(content)
    return { ...draft, form: readForm(draft.form) }
  })

export type ClaimDrafts<Form extends ClaimForm> = ReturnType<typeof claimDrafts<Form>>
