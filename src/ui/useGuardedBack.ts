import { useEffect } from 'react'

import { onBackButton } from '../platform/backButton'
import { holdInput, useScene } from '../platform/navigation'
import { warn } from './dialogs'

/**
 * Leaves a screen, after the question when there is one: something that was entered would be lost. The phone's back
 * button does it from here; the returned function is for the arrow in the header.
 */
export function useGuardedBack(question: string | false, leave?: false | (() => void)): () => void {
  const { key, isOnTop, close } = useScene()
  const isHolding = Boolean(question)
  useEffect(() => (isHolding ? holdInput(key) : undefined), [isHolding, key])

  async function goBack() {
    if (question && !(await warn(question))) return
    if (leave) leave()
    else close()
  }

  useEffect(() =>
    onBackButton(() => {
      if (!isOnTop()) return false
      void goBack()
      return true
    }),
  )

  return () => void goBack()
}
