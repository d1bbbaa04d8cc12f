import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'

import { entries, onStackChange, type SceneKey, useScene } from '../platform/navigation'
import { isUnsent, type Reply } from './reply'

/** The user waits to see what they have changed themselves. What others change comes unasked. */
export type ChangedBy = 'user' | 'others'

/** Counts how often a record may have changed. */
let changes = 0

/**
 * For whoever asks the server for records. The function that comes back says whether none has changed since; otherwise the
 * answer may be older than the change.
 */
export function rememberRecords(): () => boolean {
  const before = changes
  return () => before === changes
}

/** Each with the scene that shows the records. */
const listeners = new Map<(by: ChangedBy) => void, string | undefined>()

/**
 * Says that something that the server keeps has changed, or may have: a request was made, decided on or taken back, the
 * user has clocked in, or it was tried without a plain success. Every screen that shows such records loads anew.
 */
export function recordsChanged(by: ChangedBy = 'user'): void {
  changes += 1
  for (const listener of [...listeners.keys()]) listener(by)
}

/** Says so after a call that was to change something, unless that can't have left the device. */
export function recordsMayHaveChanged(reply: Reply): void {
  if (!isUnsent(reply)) recordsChanged()
}

/** The scene on top, but for `windows` and files, which only show what the one below them has loaded. */
const keyOnTop = (windows: SceneKey[] = []) =>
  entries().findLast(({ scene }) => scene !== 'PDFViewContainer' && !windows.includes(scene))?.key

/**
 * The address of a file is valid for a time only: the scene that shows it loads its record anew. The record itself is the
 * same, and stays on the screen when that fails.
 */
export function renewAddresses(): void {
  for (const [listener, scene] of [...listeners]) if (scene === keyOnTop()) listener('others')
}

/** Whether a scene loads anew by itself when a record has changed. */
export const followsRecords = (scene: string | undefined): boolean => [...listeners.values()].includes(scene)

/**
 * Runs when a record has changed, or may have; for a screen that another one covers, when the user comes back to it.
 * `windows` are scenes that show what this one has loaded, and so don't count as covering it; nor does a file of it.
 */
export function useRecordChanges(onChange: (by: ChangedBy) => void, windows: SceneKey[] = []): void {
  const { key } = useScene()
  const isOnTop = () => keyOnTop(windows) === key
  const isShown = useSyncExternalStore(onStackChange, isOnTop)
  /** Who has changed what the screen doesn't show yet. */
  const changedBy = useRef<ChangedBy>(undefined)

  const update = useEffectEvent(() => {
    const by = changedBy.current
    if (!by || !isOnTop()) return
    changedBy.current = undefined
    onChange(by)
  })
  useEffect(() => update(), [isShown])
  useEffect(() => {
    const listener = (by: ChangedBy) => {
      if (changedBy.current !== 'user') changedBy.current = by
      update()
    }
    listeners.set(listener, key)
    return () => void listeners.delete(listener)
  }, [key])
}
