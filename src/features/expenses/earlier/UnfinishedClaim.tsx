/*
 * Draws the header, the scrolling fields, the attachment list and the button around whatever form
 * it is given. The fields come as `children` and keep their values to themselves; only the
 * attachments are held here. The button asks, tells the user that sending isn't there yet, and
 * closes the scene.
 */
import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { useCall } from '../../../api/useCall'
import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { AttachmentList } from '../../../ui/AttachmentList'
import type { PickedAttachment } from '../../../ui/attachments'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { confirm, notify } from '../../../ui/dialogs'
import { ScreenLayout } from '../../../ui/ScreenLayout'

/** The frame of a claim whose form was never finished: it can be filled in, but not sent. */
export function UnfinishedClaim({ title, children }: { title: string; children: ReactNode }) {
  const scene = useScene()
  const { busy, track } = useCall()
  // At most one, as `max` below sets; the surrounding form never learns of it.
  const [attachments, setAttachments] = useState<PickedAttachment[]>([])

  async function submit() {
    // A refusal ends here, with the scene still open and the entries kept.
    if (!(await confirm(t('expense.expense_form_labels.submit_expense_alert'), { note: title }))) return
    await notify(t('common.to_be_implemented'))
    // Comes after the awaited message, so the scene isn't closed before `notify` has settled.
    scene.close()
  }

  return (
    <ScreenLayout headerText={title} busy={busy}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        {children}
        <AttachmentList
          heading={t('common.attachments')}
          sheetTitle={t('expense.expense_form_labels.upload_attachment')}
          attachments={attachments}
          max={1}
          onChange={setAttachments}
          track={track}
        />
      </ScrollView>
      <BottomButtonBar
        buttons={[{ text: t('expense.expense_form_labels.submit_claim'), onPress: () => void submit() }]}
      />
    </ScreenLayout>
  )
}

/**
 * `paddingTop` overrides `padding` for the top edge: 12 there, 20 on the other sides.
 */
const styles = StyleSheet.create({ form: { gap: 4, padding: 20, paddingTop: 12 } })
