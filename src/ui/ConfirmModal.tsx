/*
 * Turns a yes-or-no question into a DialogCard: the description becomes the title, the note a
 * smaller text below it, and both buttons report to one callback, the first with false, the filled
 * one with true. It keeps no state, so the dialog stays until the caller passes visible as false.
 */
import { StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import { DialogCard } from './DialogCard'

interface Props {
  description: string
  note?: string
  cancelText: string
  confirmText: string
  visible: boolean
  onAnswer: (confirmed: boolean) => void
}

export function ConfirmModal({ description, note, cancelText, confirmText, visible, onAnswer }: Props) {
  return (
    <DialogCard
      visible={visible}
      title={description}
      message={note ? <AppText textStyle={styles.note}>{note}</AppText> : null}
      buttons={[
        { text: cancelText, onPress: () => onAnswer(false) },
        { text: confirmText, onPress: () => onAnswer(true), primary: true },
      ]}
    />
  )
}

const styles = StyleSheet.create({
  note: { marginTop: 8, fontSize: 15, textAlign: 'center', color: colors.velmoraTagFontGrey },
})
