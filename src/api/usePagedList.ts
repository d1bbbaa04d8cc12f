import { useEffect, useEffectEvent, useState } from 'react'

import { briefly } from '../platform/briefly'
import { isUnchanged } from './isUnchanged'
import { begin, newList, pagesToLoad, withItems, withReplies } from './pagedRows'
import type { ChangedBy } from './recordChanges'
import type { Reply } from './reply'

interface Source<Item> {
  /** Names what is asked for. The list starts anew whenever it changes. */
  query: string
  load: (page: number) => Promise<Reply<Item[]>>
  keyOf: (item: Item) => string
  /** Whether a row is to be seen, where the device hides or searches what the server gives. */
  shows?: (item: Item) => boolean
  /** How many rows are to be seen in all, where the device knows: pages are read until it has these, and no further. */
  amount?: number
}

/** A list that the server gives page by page. One load counts at a time: the reply of an older one is dropped. */
export function usePagedList<Item>({ query, load, keyOf, shows = () => true, amount }: Source<Item>) {
  const [rows, setRows] = useState(() => newList<Item>(query))
  const { items, loading, failed, hasMore, turn } = rows
  const shown = items.filter(shows)

  // Rows that were asked for with another query must not be seen, nor decide what is loaded next.
  if (rows.query !== query) setRows(begin({ ...rows, query }, 'first'))
  else if (rows.isOutdated && !loading) setRows(begin(rows, 'update', 'others'))
  // A page that has failed is for the user to try again, or it would be asked for ever.
  else if (hasMore && !loading && failed !== 'more' && shown.length < (amount ?? rows.wanted))
    setRows(begin(rows, 'more'))

  const loadPages = useEffectEvent(async () => {
    if (!loading) return
    const replies = await Promise.all(pagesToLoad(rows).map(load))
    setRows((now) => (now.turn === turn ? withReplies(now, replies, keyOf) : now))
  })
  useEffect(() => void loadPages(), [turn])

  return {
    ...rows,
    shown,
    keyOf,
    /** Shows the list as new: nothing of it stays while it loads. */
    reload: () => setRows((now) => begin(now, 'first')),
    /** For who pulls the list down. */
    refresh: () => setRows((now) => begin(now, 'refresh')),
    /** Brings every row up to date, quietly. */
    update: (by?: ChangedBy) =>
      setRows((now) => (by === 'others' && now.loading ? { ...now, isOutdated: true } : begin(now, 'update', by))),
    /**
     * Those of `seen` that the server no longer has as the user saw them; the list then follows at once, so that no row moves
     * later. None when it doesn't say. A row that isn't on the pages read so far may have moved further down.
     */
    async findChanged(seen: Item[]): Promise<Item[]> {
      const updating = begin(rows, 'update')
      const replies = await briefly(Promise.all(pagesToLoad(updating).map(load)))
      if (!replies?.every(({ ok }) => ok)) return []
      const now = withReplies(updating, replies, keyOf)
      const isChanged = (item: Item) => {
        const found = now.items.find((other) => keyOf(other) === keyOf(item))
        return found ? !isUnchanged(found, item) : !now.hasMore
      }
      const changed = seen.filter(isChanged)
      if (changed.length > 0) setRows((before) => (before.turn === turn ? now : before))
      return changed
    },
    /** Brings at least one more row to be seen, if there is any. */
    loadMore: () => setRows((now) => ({ ...now, wanted: shown.length + 1 })),
    /** Repeats the load that failed. */
    retry: () => setRows((now) => begin(now, now.failed ?? 'first')),
    /** Changes rows on the device, after the server has agreed. */
    setItems: (change: (items: Item[]) => Item[]) => setRows((now) => withItems(now, change(now.items))),
  }
}

export type PagedListState<Item> = ReturnType<typeof usePagedList<Item>>
