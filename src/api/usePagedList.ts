import { useEffect, useEffectEvent, useRef, useState } from 'react'

import { AppConfig } from '../platform/configuration'
import type { Reply } from './useCall'

interface State<Item> {
  items: Item[]
  /** The last page that has arrived; 0 while there is none. */
  page: number
  hasMore: boolean
  /** What the server says at the end of the list, or why the last load failed. */
  message: string
  hasFailed: boolean
  /**
   * The load under way: "first" begins with an empty list, "refresh" and "quiet" replace the rows by a new first
   * page, with and without a spinner, and "more" adds the next page.
   */
  loading: 'first' | 'refresh' | 'quiet' | 'more' | null
}

const empty = { items: [], page: 0, hasMore: false, message: '', hasFailed: false, loading: 'first' } as const

/** A reply without paging details has more to come when its last page is full. */
const hasMoreAfter = (reply: Reply<unknown[]>, count: number) =>
  reply.body?.pagination ? reply.body.pagination.has_more === 1 : count > 0 && count % AppConfig.PAGINATION_SIZE === 0

/**
 * A list that the server gives page by page. It starts anew whenever `query`, which names what is asked for, changes.
 * One load counts at a time: the reply of an older one is dropped.
 */
export function usePagedList<Item>(query: string, load: (page: number) => Promise<Reply<Item[]>>) {
  const [state, setState] = useState<State<Item>>({ ...empty, items: [] })
  const newest = useRef(0)

  async function loadPage(page: number, loading: State<Item>['loading']) {
    const own = ++newest.current
    setState((before) => (loading === 'first' ? { ...empty, items: [] } : { ...before, loading, hasFailed: false }))
    const reply = await load(page)
    if (own !== newest.current) return
    setState((before) => {
      if (!reply.ok) return { ...before, page: page - 1, loading: null, hasFailed: true, message: reply.message }
      const items = page === 1 ? reply.data : [...before.items, ...reply.data]
      const message = reply.body.message ?? ''
      return { items, page, message, hasMore: hasMoreAfter(reply, items.length), hasFailed: false, loading: null }
    })
  }

  const start = useEffectEvent(() => void loadPage(1, 'first'))
  useEffect(() => {
    start()
  }, [query])

  return {
    ...state,
    /** Shows the list as new: nothing of it stays while it loads. */
    reload: () => loadPage(1, 'first'),
    refresh: () => loadPage(1, 'refresh'),
    /** The first page once more after the user has changed something in the list. */
    update: () => loadPage(1, 'quiet'),
    /** The next page, if there is one; after a failure the same page again. */
    loadMore: async () => {
      if (!state.loading && state.hasMore) await loadPage(state.page + 1, 'more')
    },
    /** Changes rows on the device, after the server has agreed. */
    setItems: (change: (items: Item[]) => Item[]) => setState((before) => ({ ...before, items: change(before.items) })),
  }
}

export type PagedListState<Item> = ReturnType<typeof usePagedList<Item>>
