import { useEffect, useState } from 'react'

import { ConfirmModal } from './ConfirmModal'
import { CLOSING_TIME, type Dialog, hostDialogs } from './dialogs'
import { RemarkModal } from './RemarkModal'

/** Shows the questions that are asked through `confirm`, `warn` and `askRemarks`, one after another. */
export function DialogHost() {
  const [dialogs, setDialogs] = useState<{ id: number; dialog: Dialog }[]>([])
  const [isClosing, setIsClosing] = useState(false)

  useEffect(() => {
    let id = 0
    return hostDialogs({
      show: (dialog) =>
        setDialogs((waiting) =>
          // The second of two quick taps asks the same question once more.
          waiting.some((one) => one.dialog.description === dialog.description)
            ? waiting
            : [...waiting, { id: id++, dialog }],
        ),
      drop: () => setDialogs([]),
    })
  }, [])

  const shown = dialogs[0]
  if (!shown) return null

  function close(answer: () => void) {
    if (isClosing) return
    setIsClosing(true)
    setTimeout(() => {
      setIsClosing(false)
      setDialogs((waiting) => waiting.slice(1))
      answer()
    }, CLOSING_TIME)
  }

  const { id, dialog } = shown
  return dialog.kind === 'remarks' ? (
    <RemarkModal
      key={id}
      {...dialog}
      visible={!isClosing}
      onAnswer={(remarks) => close(() => dialog.answer(remarks))}
    />
  ) : (
    <ConfirmModal key={id} {...dialog} visible={!isClosing} onAnswer={(yes) => close(() => dialog.answer(yes))} />
  )
}
