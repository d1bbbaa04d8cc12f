import { useEffect, useEffectEvent, useState } from 'react'

import { briefly } from '../platform/briefly'
import { t } from '../texts/translator'
import type { ApiResponse } from './apiResponse'
import { isUnchanged } from './isUnchanged'
import { type ChangedBy, recordsChanged, rememberRecords } from './recordChanges'
import { isUnanswered, notSent, type Reply } from './reply'

/** What a screen has loaded, and what is known of its loads. */
interface Loads<Data> {
  /** What the last successful one has brought. */
  loaded?: { data: Data; body: ApiResponse }
  /** Why the last one failed, if the screen has to know. */
  failed?: Extract<Reply, { ok: false }>
  /** Who wanted the one under way. The user waits for the first one, too, and for what they have changed themselves. */
  loading: ChangedBy | null
  /** Others may have changed the data since it began. */
  isOutdated: boolean
  /** Counts them, so that each begins once. */
  turn: number
}

const isRefusal = (failed?: Reply): boolean => failed !== undefined && !isUnanswered(failed)

/** When a load begins, which takes the place of one under way. */
function begin<Data>(now: Loads<Data>, by?: ChangedBy): Loads<Data> {
  const loading = by === 'others' && now.loading !== 'user' ? 'others' : 'user'
  // Data that the server has refused to hand out isn't seen again while the server is asked once more.
  const loaded = loading === 'user' && isRefusal(now.failed) ? undefined : now.loaded
  return { ...now, loaded, loading, isOutdated: false, turn: now.turn + 1 }
}

/** When the load under way has ended. */
function end<Data>(now: Loads<Data>, reply: Reply<Data>): Loads<Data> {
  if (now.isOutdated && !reply.ok) return begin(now, 'others')
  const ended = { ...now, loading: null }
  if (!reply.ok) return isUnanswered(reply) && now.loading === 'others' ? ended : { ...ended, failed: reply }
  const loaded = { ...ended, loaded: reply, failed: undefined }
  return now.isOutdated ? begin(loaded, 'others') : loaded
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
  const [now, setNow] = useState<Loads<Data>>({
    loaded: known && { data: known, body: {} },
    loading: known ? null : 'user',
    isOutdated: false,
    turn: 0,
  })
  const { loaded, loading, turn } = now
  const isAwaited = loading === 'user'
  const failed = isAwaited ? undefined : now.failed

  const attempt = useEffectEvent(async (isOvertaken: () => boolean) => {
    if (!loading) return
    const isUpToDate = rememberRecords()
    const reply = await load()
    if (isOvertaken()) return
    if (!isUpToDate()) return setNow((before) => begin(before, 'others'))
    setNow((before) => end(before, reply))
    if (reply.ok) onLoaded?.(reply.data)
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
    isLoading: loading !== null,
    /** The user waits for it, so the screen may be covered meanwhile. */
    isAwaited,
    /** `data` is what the server holds now, as far as anybody knows. A mere look whether it still does leaves that be. */
    isCurrent: !isAwaited && !failed,
    /** Tells the user why the last load has failed. */
    failure: failed?.message,
    /** What the server replied when the last load failed. */
    refusal: failed?.body,
    /** The server has answered, but no longer hands out `data`. */
    isRefused: isRefusal(now.failed),
    /**
     * Sends what the user wants done with `data`, if the server still has what they saw when they pressed the button. If it
     * has something else, that is shown instead. When it doesn't say, nothing stands in the way.
     */
    async sendAsSeen<Sent>(send: () => Promise<Reply<Sent>>): Promise<Reply<Sent>> {
      const held = await briefly(load())
      if (!held?.ok || isUnchanged(held.data, loaded?.data)) return send()
      // What the server writes anew each time, such as a key in a file's address, is no change.
      const again = await briefly(load())
      if (again?.ok && !isUnchanged(again.data, held.data)) return send()
      setNow((before) => ({ ...before, loaded: held, failed: undefined }))
      recordsChanged('others')
      return notSent(t('common.has_changed'))
    },
    /** As `onPress` of a button it is given the press, which counts as the user's wish. */
    reload(by?: ChangedBy) {
      setNow((before) => (by === 'others' && before.loading ? { ...before, isOutdated: true } : begin(before, by)))
    },
  }
}

export type LoadState<Data> = ReturnType<typeof useLoad<Data>>
