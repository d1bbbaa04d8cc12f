import { useEffect, useRef } from 'react'

import { CLOSING_TIME } from './dialogs'

/**
 * What a dialog or sheet leads to, once it has closed itself and is gone. The screen may have changed by then: its
 * newest function runs, and once for two quick taps.
 */
export function useAfterClosing<Arguments extends unknown[]>(next: (...given: Arguments) => void) {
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
