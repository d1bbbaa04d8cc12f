import type { ReactNode } from 'react'

import { t } from '../texts/translator'
import { DialogCard } from './DialogCard'

interface Props {
  visible: boolean
  headerText?: string
  /** What it says besides, before the user chooses or types anything. */
  message?: ReactNode
  cancelText?: string
  confirmText?: string
  confirmDisabled?: boolean
  /** One button, which closes the dialog. */
  singleButton?: boolean
  onAnswer: (confirmed: boolean) => void
  children?: ReactNode
}

/** A dialog around what a screen puts into it: a picker, a form, a summary. */
export function CustomModal({ visible, headerText, message, singleButton, onAnswer, children, ...button }: Props) {
  const { cancelText = t('common.cancel'), confirmText = t('common.done'), confirmDisabled } = button
  const done = { text: confirmText, onPress: () => onAnswer(true), primary: true, disabled: confirmDisabled }
  return (
    <DialogCard
      visible={visible}
      title={headerText}
      message={message}
      buttons={singleButton ? [done] : [{ text: cancelText, onPress: () => onAnswer(false) }, done]}
    >
      {children}
    </DialogCard>
  )
}
