import { useEffect, useRef } from 'react'

import { topOfStack } from '../platform/navigation'
import { CLOSING_TIME } from './dialogs'

/**
 * What the user has agreed to in a dialog, once it has closed itself and is gone. The screen may have changed by then: its
 * newest function runs, and once for two quick taps.
 */
export function useOnceClosed<Arguments extends unknown[]>(next: (...given: Arguments) => void) {
  const newest = useRef(next)
  useEffect(() => {
    newest.current = next
  })
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined)
  return (...given: Arguments): void => {
    clearTimeout(waiting.current)
    waiting.current = setTimeout(() => newest.current(...given), CLOSING_TIME)
  }
}

/** What a dialog, sheet or menu leads to. Nothing comes of it when a message or the lock has covered the screen meanwhile. */
export function useAfterClosing<Arguments extends unknown[]>(next: (...given: Arguments) => void) {
  const goOn = useOnceClosed((scene: object | undefined, ...given: Arguments) => {
    if (scene === topOfStack()) next(...given)
  })
  return (...given: Arguments): void => goOn(topOfStack(), ...given)
}
