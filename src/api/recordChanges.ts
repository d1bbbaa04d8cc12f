import { useEffect, useEffectEvent, useRef } from 'react'

import { useIsOnTop, useScene } from '../platform/navigation'

const listeners = new Set<() => void>()

/**
 * Says that something that the server keeps has changed, or may have: a request was made, decided on or taken back, the
 * user has clocked in, or it was tried without a plain success. Every screen that shows such records loads anew.
 */
export function recordsChanged(): void {
  for (const listener of [...listeners]) listener()
}

/** Runs when a record has changed, or may have; for a screen that another one covers, when the user comes back to it. */
export function useRecordChanges(onChange: () => void): void {
  const { isOnTop } = useScene()
  const isShown = useIsOnTop()
  const isOutdated = useRef(false)

  const update = useEffectEvent(() => {
    if (!isOutdated.current || !isOnTop()) return
    isOutdated.current = false
    onChange()
  })
  useEffect(() => update(), [isShown])
  useEffect(() => {
    const listener = () => {
      isOutdated.current = true
      update()
    }
    listeners.add(listener)
    return () => void listeners.delete(listener)
  }, [])
}
