import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react'

import { entries, onStackChange, type SceneKey, useScene } from '../platform/navigation'
import { isUnsent, type Reply } from './reply'

/** The user waits to see what they have changed themselves. What others change comes unasked. */
export type ChangedBy = 'user' | 'others'

/** Counts how often the user may have changed a record. */
let changes = 0

/**
 * For whoever asks the server for records: the function that comes back says whether the user has changed none
 * since. Otherwise the answer may be older than the change.
 */
export function rememberRecords(): () => boolean {
  const before = changes
  return () => before === changes
}

/** Who hears of changes, each with the scene that shows the records. */
const listeners = new Map<(by: ChangedBy) => void, string | undefined>()

/** Milliseconds until all look once more: the server may tell of a change only some seconds later. */
const LAG = 5000
let lateLook: ReturnType<typeof setTimeout> | undefined

/**
 * Has every screen that shows records of the server load them anew, because one has changed, or may have: a request was
 * made, decided on or taken back, the user has clocked in, or something of the kind was tried without a plain success.
 */
export function recordsChanged(by: ChangedBy = 'user'): void {
  if (by === 'user') {
    changes += 1
    clearTimeout(lateLook)
    lateLook = setTimeout(() => recordsChanged('others'), LAG)
  }
  for (const listener of [...listeners.keys()]) listener(by)
}

/** Calls `recordsChanged` after a call that was to change a record, unless the call can't have left the device. */
export function recordsMayHaveChanged(reply: Reply): void {
  if (!isUnsent(reply)) recordsChanged()
}

/** The key of the scene on top. Files and `windows` don't count: they only show what the scene below them has loaded. */
const keyOnTop = (windows: SceneKey[] = []) =>
  entries().findLast(({ scene }) => scene !== 'PDFViewContainer' && !windows.includes(scene))?.key

/**
 * Has the scene on top load its record anew, because the addresses of files are valid for a time only. The record
 * itself is the same, and stays on the screen when that fails.
 */
export function renewAddresses(): void {
  for (const [listener, scene] of [...listeners]) if (scene === keyOnTop()) listener('others')
}

/** Whether a scene loads anew by itself when a record has changed. */
export const followsRecords = (scene: string | undefined): boolean => [...listeners.values()].includes(scene)

/**
 * Calls `onChange` when a record has changed, or may have. A screen that another one covers hears of it when the user
 * comes back. `windows` are scenes that show what this screen has loaded, and so don't count as covering it; nor does a
 * file.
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
