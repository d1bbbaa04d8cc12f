import { useEffect } from 'react'

import { onBackButton } from '../platform/backButton'
import { holdInput, useScene } from '../platform/navigation'
import { warn } from './dialogs'

/** The screens whose input is on its way to the server. */
const sending = new Set<string | undefined>()

/**
 * Keeps a guarded screen open, whose arrow lies out of reach, until its input has been sent. Who left it would believe
 * that nothing was, and send it again.
 */
export async function stayWhileSending<Result>(key: string | undefined, work: Promise<Result>): Promise<Result> {
  sending.add(key)
  try {
    return await work
  } finally {
    sending.delete(key)
  }
}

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
    // The question may have been open before.
    if (sending.has(key)) return
    if (leave) leave()
    else close()
  }

  useEffect(() =>
    onBackButton(() => {
      if (!isOnTop()) return false
      if (!sending.has(key)) void goBack()
      return true
    }),
  )

  return () => void goBack()
}
