import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { briefly } from '../platform/briefly'
import { t } from '../texts/translator'
import type { ApiResponse } from './apiResponse'
import { isUnchanged } from './isUnchanged'
import { type ChangedBy, recordsChanged, rememberRecords } from './recordChanges'
import { isUnanswered, notSent, type Reply } from './reply'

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
 * closed. When the user has changed a record during a load, the server is asked again. What others may have changed is asked
 * for only after the reply: somebody who keeps returning to the application would never see one.
 *
 * What a list hands over, `known`, shows at once. The server is asked for it only when it may have changed.
 */
export function useLoad<Data>(load: () => Promise<Reply<Data>>, onLoaded?: (data: Data) => void, known?: Data) {
  /**
   * The number of the load under way, or of the last one, so that each begins once; and whether the user waits for it,
   * because nothing has come yet, because they have asked for it, or because they have changed the data themselves.
   */
  const [{ turn, isAwaited }, setAsked] = useState({ turn: 0, isAwaited: !known })
  const [last, setLast] = useState<Ended<Data>>(known ? { turn, loaded: { data: known, body: {} } } : { turn: -1 })

  /** Others may have changed the data since the load under way began. */
  const isOutdated = useRef(false)

  const isLoading = last.turn !== turn
  const isRefused = last.failed !== undefined && !isUnanswered(last.failed)
  // Data that the server has refused to hand out isn't seen again while the server is asked once more.
  const loaded = isAwaited && isRefused ? undefined : last.loaded
  const failed = isAwaited ? undefined : last.failed

  const attempt = useEffectEvent(async (isOvertaken: () => boolean) => {
    if (!isLoading) return
    const isUpToDate = rememberRecords()
    const reply = await load()
    if (isOvertaken()) return
    const isOld = isOutdated.current
    isOutdated.current = false
    if (isOld || !isUpToDate()) setAsked((asked) => ({ ...asked, turn: asked.turn + 1 }))
    if (!isUpToDate() || (isOld && !reply.ok)) return
    if (isUnanswered(reply) && !isAwaited) return setLast((before) => ({ ...before, turn }))
    setAsked((asked) => ({ ...asked, isAwaited: false }))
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
    /** The user waits for it, so the screen may be covered meanwhile. */
    isAwaited,
    /** `data` is what the server holds now, as far as anybody knows. A mere look whether it still does leaves that be. */
    isCurrent: !isAwaited && !failed,
    /** Tells the user why the last load has failed. */
    failure: failed?.message,
    /** What the server replied when the last load failed. */
    refusal: failed?.body,
    /** The server has answered, but no longer hands out `data`. */
    isRefused,
    /**
     * Sends what the user wants done with `data`, if the server still has what they saw when they pressed the button. If it
     * has something else, that is shown instead. When it doesn't say, nothing stands in the way.
     */
    async sendAsSeen<Sent>(send: () => Promise<Reply<Sent>>): Promise<Reply<Sent>> {
      const now = await briefly(load())
      if (!now?.ok || isUnchanged(now.data, loaded?.data)) return send()
      // What the server writes anew each time, such as a key in a file's address, is no change.
      const again = await briefly(load())
      if (again?.ok && !isUnchanged(again.data, now.data)) return send()
      setLast((before) => ({ turn: before.turn, loaded: now }))
      recordsChanged('others')
      return notSent(t('common.has_changed'))
    },
    /** As `onPress` of a button it is given the press, which counts as the user's wish. */
    reload(by?: ChangedBy) {
      if (by === 'others' && isLoading) isOutdated.current = true
      else setAsked((asked) => ({ turn: asked.turn + 1, isAwaited: asked.isAwaited || by !== 'others' }))
    },
  }
}

export type LoadState<Data> = ReturnType<typeof useLoad<Data>>
