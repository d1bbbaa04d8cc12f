import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'

import { entries, onStackChange, type SceneKey, useScene } from '../platform/navigation'

/** Each with the scene that shows the records. */
const listeners = new Map<() => void, string | undefined>()

/**
 * Says that something that the server keeps has changed, or may have: a request was made, decided on or taken back, the
 * user has clocked in, or it was tried without a plain success. Every screen that shows such records loads anew.
 */
export function recordsChanged(): void {
  for (const listener of [...listeners.keys()]) listener()
}

/** Whether a scene loads anew by itself when a record has changed. */
export const followsRecords = (scene: string | undefined): boolean => [...listeners.values()].includes(scene)

/**
 * Runs when a record has changed, or may have; for a screen that another one covers, when the user comes back to it.
 * `windows` are scenes that show what this one has loaded, and so don't count as covering it.
 */
export function useRecordChanges(onChange: () => void, windows: SceneKey[] = []): void {
  const { key } = useScene()
  const isOnTop = () => entries().findLast(({ scene }) => !windows.includes(scene))?.key === key
  const isShown = useSyncExternalStore(onStackChange, isOnTop)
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
    listeners.set(listener, key)
    return () => void listeners.delete(listener)
  }, [key])
}
