import { useEffect, useEffectEvent, useState } from 'react'

import type { ChangedBy } from './recordChanges'
import { isUnanswered, type Reply } from './reply'
import { AppConfig } from '../platform/configuration'

/**
 * "first" begins with an empty list, "refresh" replaces the rows by a new first page, "quiet" reads as many pages anew as
 * there are, "newest" the first one alone, with the others behind it, and "more" adds the next one.
 */
type Load = 'first' | 'refresh' | 'quiet' | 'newest' | 'more'

interface State<Item> {
  /** What the rows were asked for with. */
  query: string
  items: Item[]
  /** The last page that has arrived; 0 while there is none. */
  page: number
  hasMore: boolean
  /** What the server says at the end of the list, or why the last load failed. */
  message: string
  /** The load under way. */
  loading: Load | null
  /** The last load, if it failed. */
  failed: Load | null
  /** How many rows the user wants to see. Further pages are read until there are as many, or no page is left. */
  wanted: number
  /** The user has asked for what hasn't come yet. */
  isAwaited: boolean
  /** Counts the loads, so that each begins once. */
  turn: number
}

const NO_ROWS = { items: [], page: 0, hasMore: false }

const begin = <Item>(state: State<Item>, loading: Load, by?: ChangedBy): State<Item> => ({
  ...state,
  ...(loading === 'first' && NO_ROWS),
  ...((loading === 'first' || loading === 'refresh') && { wanted: AppConfig.PAGINATION_SIZE }),
  loading,
  failed: null,
  isAwaited: state.isAwaited || by !== 'others',
  turn: state.turn + 1,
})

/** How a list comes up to date. All rows that were due stay due. */
function updating<Item>({ page, loading, failed }: State<Item>, load: 'quiet' | 'newest'): Load {
  if (page === 0) return 'first'
  return (loading ?? failed) === 'quiet' ? 'quiet' : load
}

const opening = <Item>(query: string): State<Item> => ({
  query,
  ...NO_ROWS,
  message: '',
  loading: 'first',
  failed: null,
  wanted: AppConfig.PAGINATION_SIZE,
  isAwaited: true,
  turn: 0,
})

/** A reply without paging details has more to come when its page is full. */
export const hasMoreAfter = ({ body, data }: Extract<Reply<unknown[]>, { ok: true }>) =>
  data.length > 0 && (body.pagination ? body.pagination.has_more === 1 : data.length === AppConfig.PAGINATION_SIZE)

/** For a list that comes at once, whatever its length. */
export const asWhole = <Item>(reply: Reply<Item[]>): Reply<Item[]> =>
  reply.ok ? { ...reply, body: { ...reply.body, pagination: { has_more: 0 } } } : reply

/** What stays behind a first page that was read anew; nothing where more has come than fits on it. */
function rowsBehind<Item>(first: Item[], known: Item[], keyOf: (item: Item) => string): Item[] {
  const keys = first.map(keyOf)
  const end = known.findIndex((item) => keyOf(item) === keys.at(-1))
  return end < 0 ? [] : known.slice(end + 1).filter((item) => !keys.includes(keyOf(item)))
}

/** The list with other rows. Where some are gone, the next ones have moved up, and the last page isn't here in full. */
function withRows<Item>(before: State<Item>, items: Item[]): State<Item> {
  const isShort = before.hasMore && items.length < before.items.length
  const page = isShort ? Math.min(before.page, Math.floor(items.length / AppConfig.PAGINATION_SIZE)) : before.page
  return { ...before, items, page }
}

/** The numbers of the pages that a load asks for. */
function pagesOf(load: Load | null, page: number): number[] {
  if (load === 'more') return [page + 1]
  const count = load === 'quiet' ? Math.max(1, page) : 1
  return Array.from({ length: count }, (_, index) => index + 1)
}

/** The list with what a load has brought: one page after the other, the last of them with this number. */
function withPages<Item>(
  before: State<Item>,
  brought: Extract<Reply<Item[]>, { ok: true }>[],
  page: number,
  keyOf: (item: Item) => string,
): State<Item> {
  const last = brought.at(-1)
  if (!last) return before
  // The first page, which is read once more when some of its rows are gone, takes the place of what is left of it.
  const known = before.loading === 'more' && page > 1 ? before.items : []
  // A row that arrived at the server meanwhile has pushed others onto the next page, which brings them again.
  const rows = [...known, ...brought.flatMap(({ data }) => data)]
  const items = [...new Map(rows.map((item) => [keyOf(item), item])).values()]

  const behind = before.loading === 'newest' && hasMoreAfter(last) ? rowsBehind(items, before.items, keyOf) : []
  if (behind.length > 0) return withRows(before, [...items, ...behind])

  const wasPartlyHere = known.length > (page - 1) * AppConfig.PAGINATION_SIZE
  return {
    ...before,
    items,
    page,
    // A server that gives the same page again and again would be asked for ever.
    hasMore: hasMoreAfter(last) && (wasPartlyHere || items.length > known.length),
    message: last.body.message ?? '',
  }
}

/**
 * The list after a load that has failed. Silence leaves what stands there, and is told only to whoever waits. The rows
 * that the server refuses to hand out again may be gone.
 */
function withFailure<Item>(before: State<Item>, reply: Reply<Item[]>): State<Item> {
  const { loading, isAwaited } = before
  const { message } = reply
  if (!isUnanswered(reply) && loading !== 'more')
    return { ...before, ...NO_ROWS, loading: null, failed: 'first', isAwaited: true, message }
  return isAwaited ? { ...before, loading: null, failed: loading, message } : { ...before, loading: null }
}

interface Source<Item> {
  /** Names what is asked for. The list starts anew whenever it changes. */
  query: string
  load: (page: number) => Promise<Reply<Item[]>>
  keyOf: (item: Item) => string
  /** Whether a row is to be seen, where the device hides or searches what the server gives. */
  shows?: (item: Item) => boolean
  /** How many rows there are to be seen, where the device knows: they are looked for at once, and no others. */
  amount?: number
}

/** A list that the server gives page by page. One load counts at a time: the reply of an older one is dropped. */
export function usePagedList<Item>({ query, load, keyOf, shows = () => true, amount }: Source<Item>) {
  const [state, setState] = useState(() => opening<Item>(query))
  const { items, loading, failed, hasMore, turn } = state
  const shown = items.filter(shows)

  // Rows that were asked for with another query must not be seen, nor decide what is loaded next.
  if (state.query !== query) setState(begin({ ...state, query }, 'first'))
  // A page that has failed is for the user to try again, or it would be asked for ever.
  else if (hasMore && !loading && failed !== 'more' && shown.length < (amount ?? state.wanted))
    setState(begin(state, 'more'))

  const loadPages = useEffectEvent(async () => {
    const pages = pagesOf(loading, state.page)
    const replies = await Promise.all(pages.map(load))
    const failure = replies.find((reply) => !reply.ok)
    const brought = replies.filter((reply) => reply.ok)
    setState((before) => {
      if (before.turn !== turn) return before
      if (failure) return withFailure(before, failure)
      return { ...withPages(before, brought, Math.max(...pages), keyOf), loading: null, isAwaited: false }
    })
  })
  useEffect(() => void loadPages(), [turn])

  return {
    ...state,
    shown,
    keyOf,
    /** Shows the list as new: nothing of it stays while it loads. */
    reload: () => setState((before) => begin(before, 'first')),
    refresh: () => setState((before) => begin(before, 'refresh')),
    /** Brings every row up to date, quietly. */
    update: (by?: ChangedBy) => setState((before) => begin(before, updating(before, 'quiet'), by)),
    /** The same for a long list that changes at its beginning: what lies behind the first page stays. */
    updateNewest: (by?: ChangedBy) => setState((before) => begin(before, updating(before, 'newest'), by)),
    /** Brings at least one more row to be seen, if there is any. */
    loadMore: () => setState((before) => ({ ...before, wanted: shown.length + 1 })),
    /** Repeats the load that failed. */
    retry: () => setState((before) => begin(before, before.failed ?? 'first')),
    /** Changes rows on the device, after the server has agreed. */
    setItems: (change: (items: Item[]) => Item[]) =>
      setState((before) => {
        const after = withRows(before, change(before.items))
        // A load under way may not know of the change.
        if (before.loading) return begin(after, before.loading)
        return after.page < before.page ? begin(after, 'more') : after
      }),
  }
}

export type PagedListState<Item> = ReturnType<typeof usePagedList<Item>>
