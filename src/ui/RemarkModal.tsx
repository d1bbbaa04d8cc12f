/*
 * Holds a remark while it is typed and gives it to `onAnswer`, or null when the user cancels.
 * Where `required` is set and the text is blank, confirming answers nothing yet: the dialog turns
 * into a notice, whose one button then answers null.
 */
import { useState } from 'react'

import { announceOnPhone } from '../platform/announceOnPhone'
import { catchSecondTap } from '../platform/taps'
import { t } from '../texts/translator'
import { DialogCard } from './DialogCard'
import { OutlinedTextInput } from './OutlinedTextInput'

interface Props {
  description: string
  heading: string
  placeholder: string
  cancelText: string
  confirmText: string
  required?: string
  /**
   * `remarks` is read only when the dialog mounts. Each change goes out through `keep`, so the
   * owner can fill the field again later.
   */
  kept?: { remarks: string; keep: (remarks: string) => void }
  visible: boolean
  onAnswer: (remarks: string | null) => void
}

/** Asks for remarks. Where they are required, blank ones turn the dialog into a notice that says so. */
export function RemarkModal({ description, required, kept, visible, onAnswer, ...texts }: Props) {
  const [remarks, setRemarks] = useState(kept?.remarks ?? '')
  const [isMissing, setIsMissing] = useState(false)

  function answer() {
    // Trimmed for the test alone: " ok " is answered with its spaces.
    if (!required || remarks.trim()) return onAnswer(remarks)
    setIsMissing(true)
    // The notice takes the place of the form at once, and a second quick tap could hit its button
    // and answer null.
    catchSecondTap()
    announceOnPhone(required)
  }

  if (isMissing) {
    const close = { text: t('common.ok'), onPress: () => onAnswer(null), primary: true }
    return <DialogCard visible={visible} title={required} buttons={[close]} />
  }
  return (
    <DialogCard
      visible={visible}
      title={description}
      buttons={[
        { text: texts.cancelText, onPress: () => onAnswer(null) },
        { text: texts.confirmText, onPress: answer, primary: true },
      ]}
    >
      <OutlinedTextInput
        multiline
        header={texts.heading}
        placeholder={texts.placeholder}
        value={remarks}
        onChangeText={(text) => {
          setRemarks(text)
          kept?.keep(text)
        }}
        containerStyle={{ marginTop: 24 }}
      />
    </DialogCard>
  )
}
