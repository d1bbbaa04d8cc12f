import { useEffect, useEffectEvent, useRef, useState } from 'react'

import type { ApiResponse } from './apiResponse'
import { type ChangedBy, rememberRecords } from './recordChanges'
import { isUnanswered, type Reply } from './reply'

/**
 * Loads what a screen shows, once when it opens and again at each `reload`. `failure` is the text for the user when
 * the last load failed, `refusal` what the server replied then. What came before stays in `data`, and `isCurrent` says
 * whether the last load has brought it. One load counts at a time: the reply of an older one is dropped, and so is one
 * that comes after the screen has closed. When a record has changed meanwhile, the server is asked again. A load that
 * nobody has asked for leaves everything as it was when it fails, but not when the server refuses it: what it no longer
 * hands out may be gone.
 */
export function useLoad<Data>(load: () => Promise<Reply<Data>>, onLoaded?: (data: Data) => void) {
  const [loaded, setLoaded] = useState<{ data: Data; body: ApiResponse; turn: number }>()
  const [failed, setFailed] = useState<Extract<Reply, { ok: false }>>()
  /** Counts the loads, so that each begins once. */
  const [turn, setTurn] = useState(0)
  /** The user misses something: it hasn't come yet, or the server has taken it back. */
  const isAwaited = useRef(true)

  const attempt = useEffectEvent(async (isOvertaken: () => boolean) => {
    // What the server no longer hands out isn't seen again while it is asked once more.
    if (failed && !isUnanswered(failed)) setLoaded(undefined)
    setFailed(undefined)
    const isUpToDate = rememberRecords()
    const reply = await load()
    if (isOvertaken()) return
    if (!isUpToDate()) return setTurn((count) => count + 1)
    if (isUnanswered(reply) && !isAwaited.current) return setLoaded((before) => before && { ...before, turn })
    isAwaited.current = !reply.ok
    if (!reply.ok) return setFailed(reply)
    setLoaded({ ...reply, turn })
    onLoaded?.(reply.data)
  })
  useEffect(() => {
    let isOvertaken = false
    void attempt(() => isOvertaken)
    return () => {
      isOvertaken = true
    }
  }, [turn])

  return {
    data: loaded?.data,
    body: loaded?.body,
    isCurrent: loaded?.turn === turn,
    failure: failed?.message,
    refusal: failed?.body,
    reload(by?: ChangedBy) {
      // A button that reloads hands over its press.
      if (by !== 'others') isAwaited.current = true
      setTurn((count) => count + 1)
    },
  }
}
