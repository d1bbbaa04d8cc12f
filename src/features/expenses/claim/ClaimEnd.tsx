/*
 * Renders the description and attachment fields of a claim and logs what is chosen in the
 * attachment sheet. The claim supplies the form values and the change function, while the rules of
 * its policy set the longest description and the most attachments. A new description is passed as
 * a value, but attachments as a function, so that the list's update is applied to those in the
 * form that change hands over.
 */
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { AttachmentList } from '../../../ui/AttachmentList'
import type { AttachmentChoice } from '../../../ui/AttachmentSheet'
import { OutlinedTextInput } from '../../../ui/OutlinedTextInput'
import { rulesOf } from '../generations'
import type { Claim } from './useClaimForm'

/**
 * Each choice logs two events, a general one and its own.
 */
function logAttachment(choice: AttachmentChoice) {
  firebaseLogEvent('click_attachment_apply_expenses')
  firebaseLogEvent(
    choice === 'cancel' ? 'click_cancel_attachment_apply_expenses' : `click_attachment_${choice}_apply_expenses`,
  )
}

/** The description and the attachments, with which every claim ends. */
export const ClaimEnd = ({ claim: { form, change, track, policy } }: { claim: Claim }) => (
  <>
    <OutlinedTextInput
      header={t('common.description')}
      multiline
      maxLength={rulesOf(policy).longestDescription}
      value={form.description}
      onChangeText={(description) => change({ description })}
    />
    <AttachmentList
      heading={t('common.attachments')}
      sheetTitle={t('expense.expense_form_labels.upload_attachment')}
      attachments={form.attachments}
      max={rulesOf(policy).mostAttachments}
      onChange={(update) => change(({ attachments }) => ({ attachments: update(attachments) }))}
      track={track}
      onChoose={logAttachment}
    />
  </>
)
