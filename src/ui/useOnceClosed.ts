import { useEffect, useRef } from 'react'

import { CLOSING_TIME } from './dialogs'

/**
 * For what the user has agreed to in a dialog: runs once that has closed itself and is gone. The screen may have changed by
 * then: its newest function runs, and once for two quick taps.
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
