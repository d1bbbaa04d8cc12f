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
      note={note}
      buttons={[
        { text: cancelText, onPress: () => onAnswer(false) },
        { text: confirmText, onPress: () => onAnswer(true), primary: true },
      ]}
    />
  )
}
