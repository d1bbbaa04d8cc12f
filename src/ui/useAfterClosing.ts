import { useEffect, useRef } from 'react'

import { topOfStack } from '../platform/navigation'
import { CLOSING_TIME } from './dialogs'

/**
 * What a dialog, sheet or menu leads to, once it has closed itself and is gone. The screen may have changed by then: its
 * newest function runs, and once for two quick taps. Nothing does when a message or the lock has covered it meanwhile,
 * unless the user `hasAgreed` to something, such as to clock out: that counts, whatever comes between.
 */
export function useAfterClosing<Arguments extends unknown[]>(
  next: (...given: Arguments) => void,
  { hasAgreed = false } = {},
) {
  const newest = useRef(next)
  useEffect(() => {
    newest.current = next
  })
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  return (...given: Arguments): void => {
    const scene = topOfStack()
    clearTimeout(waiting.current)
    waiting.current = setTimeout(() => {
      if (hasAgreed || scene === topOfStack()) newest.current(...given)
    }, CLOSING_TIME)
  }
}
