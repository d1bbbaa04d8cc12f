import { useEffect, useEffectEvent, useRef, useState } from 'react'

import type { ApiResponse } from './apiResponse'
import { type ChangedBy, rememberRecords } from './recordChanges'
import { isUnanswered, type Reply } from './reply'

/** How a load has ended. */
interface Ended<Data> {
  /** The number of the load; -1 while none has ended. */
  turn: number
  /** The data that the screen then shows, which an earlier load may have brought. */
  loaded?: { data: Data; body: ApiResponse }
  failed?: Extract<Reply, { ok: false }>
}

/**
 * Loads what a screen shows, once when the screen opens and again at each `reload`. A load can fail in two ways:
 * - The server refuses it. What it no longer hands out may be gone, so the screen hears of it, whoever asked.
 * - No answer comes. The screen hears of that only if the user waits for the data, not if others have changed a record.
 *
 * One load counts at a time: the reply of an older load is dropped, and so is a reply that comes after the screen has
 * closed. When a record has changed during a load, the server is asked again.
 */
export function useLoad<Data>(load: () => Promise<Reply<Data>>, onLoaded?: (data: Data) => void) {
  /** Counts the loads, so that each begins once. */
  const [turn, setTurn] = useState(0)
  const [last, setLast] = useState<Ended<Data>>({ turn: -1 })
  /** The user waits for the data: it hasn't come yet, or the server has taken it back. */
  const isAwaited = useRef(true)

  const isLoading = last.turn !== turn
  const isRefused = last.failed !== undefined && !isUnanswered(last.failed)
  // Data that the server has refused to hand out isn't seen again while the server is asked once more.
  const loaded = isLoading && isRefused ? undefined : last.loaded
  const failed = isLoading ? undefined : last.failed

  const attempt = useEffectEvent(async (isOvertaken: () => boolean) => {
    const isUpToDate = rememberRecords()
    const reply = await load()
    if (isOvertaken()) return
    if (!isUpToDate()) return setTurn((count) => count + 1)
    if (isUnanswered(reply) && !isAwaited.current) return setLast({ turn, loaded })
    isAwaited.current = !reply.ok
    if (!reply.ok) return setLast({ turn, loaded, failed: reply })
    setLast({ turn, loaded: reply })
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
    /** What the last successful load has brought. It stays while another load runs, and when that fails. */
    data: loaded?.data,
    /** The whole reply that has brought `data`. */
    body: loaded?.body,
    isLoading,
    /** `data` is what the server holds now, as far as anybody knows. */
    isCurrent: !isLoading && !failed,
    /** Tells the user why the last load has failed. */
    failure: failed?.message,
    /** What the server replied when the last load failed. */
    refusal: failed?.body,
    /** The server has answered, but no longer hands out `data`. */
    isRefused,
    /** As `onPress` of a button it is given the press, which counts as the user's wish. */
    reload(by?: ChangedBy) {
      if (by !== 'others') isAwaited.current = true
      setTurn((count) => count + 1)
    },
  }
}

export type LoadState<Data> = ReturnType<typeof useLoad<Data>>
