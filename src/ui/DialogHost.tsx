import { useEffect, useState } from 'react'

import { onBackButton } from '../platform/backButton'
import { onStackChange, topOfStack } from '../platform/navigation'
import { ConfirmModal } from './ConfirmModal'
import { CLOSING_TIME, type Dialog, hostDialogs } from './dialogs'
import { RemarkModal } from './RemarkModal'

interface Asked {
  id: number
  dialog: Dialog
  /** The scene that the question is about. */
  scene: object | undefined
  /** It is fading. What the user has agreed to begins as soon as it is gone. */
  answer?: 'agreed' | 'declined'
}

const isCurrent = ({ scene }: Asked) => scene === topOfStack()

/**
 * Shows the questions that are asked through `confirm`, `warn` and `askRemarks`, one after another. When another scene
 * comes on top, such as the lock or what a message opens, they go for good: an answer would still count below it. So do
 * all others once the user has agreed to one: the same would be sent twice, or approved and rejected.
 */
export function DialogHost() {
  const [dialogs, setDialogs] = useState<Asked[]>([])

  useEffect(() => {
    let id = 0
    return hostDialogs((dialog) =>
      setDialogs((waiting) =>
        // The second of two quick taps asks the same question once more.
        waiting.some((one) => one.answer === 'agreed' || (!one.answer && one.dialog.description === dialog.description))
          ? waiting
          : [...waiting, { id: id++, dialog, scene: topOfStack() }],
      ),
    )
  }, [])

  useEffect(() => onStackChange(() => setDialogs((waiting) => waiting.filter(isCurrent))), [])

  const shown = dialogs[0]
  const hasAgreed = shown?.answer === 'agreed'
  // Nobody leaves a screen that is about to send something.
  useEffect(() => (hasAgreed ? onBackButton(() => true) : undefined), [hasAgreed])
  if (!shown) return null
  const { id, dialog } = shown
  const visible = !shown.answer

  function close(hasAgreed: boolean, tell: () => void) {
    if (!shown || !visible) return
    const answered: Asked = { ...shown, answer: hasAgreed ? 'agreed' : 'declined' }
    setDialogs((waiting) => (hasAgreed ? [answered] : waiting.map((one) => (one === shown ? answered : one))))
    setTimeout(() => {
      setDialogs((waiting) => waiting.filter((one) => one.id !== id))
      // It counts, whatever has covered the screen while the question faded.
      tell()
    }, CLOSING_TIME)
  }

  return dialog.kind === 'remarks' ? (
    <RemarkModal
      key={id}
      {...dialog}
      visible={visible}
      onAnswer={(remarks) => close(remarks !== null, () => dialog.answer(remarks))}
    />
  ) : (
    <ConfirmModal key={id} {...dialog} visible={visible} onAnswer={(yes) => close(yes, () => dialog.answer(yes))} />
  )
}
