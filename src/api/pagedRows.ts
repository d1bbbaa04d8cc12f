import { AppConfig } from '../platform/configuration'
import type { ChangedBy } from './recordChanges'
import { isUnanswered, type Reply } from './reply'

/**
 * What a list asks the server for:
 * - "first": its first page, with nothing to be seen until that comes
 * - "refresh": its first page, which then takes the place of all rows
 * - "update": all pages that it has, anew
 * - "more": the next page, and the others anew if their rows may have changed
 */
type Load = 'first' | 'refresh' | 'update' | 'more'

/** The rows that a list has so far, where the server gives them page by page, and what is known of its loads. */
interface PagedRows<Item> {
  /** Names what is listed. */
  query: string
  items: Item[]
  /** The number of pages that have come. */
  page: number
  /** The server has further pages. */
  hasMore: boolean
  /** What the server says at the end of the list, or why the last load failed. */
  message: string
  /** The load under way. */
  loading: Load | null
  /** The last load, if it failed and the user has to know. */
  failed: Load | null
  /** The rows may have changed at the server since they came. */
  isStale: boolean
  /** Others may have changed some during the load under way, which another one then follows. */
  isOutdated: boolean
  /** How many rows the user wants to see. Further pages are read until there are as many, or no page is left. */
  wanted: number
  /** The user waits for rows that haven't come yet. Else a load may fail without a word. */
  isAwaited: boolean
  /** Counts the loads, so that each begins once. */
  turn: number
}

const NO_ROWS = { items: [], page: 0, hasMore: false }

export const newList = <Item>(query: string): PagedRows<Item> => ({
  query,
  ...NO_ROWS,
  message: '',
  loading: 'first',
  failed: null,
  isStale: false,
  isOutdated: false,
  wanted: AppConfig.PAGINATION_SIZE,
  isAwaited: true,
  turn: 0,
})

/** The list when a load begins, which takes the place of one under way. */
export function begin<Item>(rows: PagedRows<Item>, load: Load, by?: ChangedBy): PagedRows<Item> {
  // As long as no page has come, there is nothing to refresh or to add to.
  const loading = rows.page === 0 ? 'first' : load
  return {
    ...rows,
    ...(loading === 'first' && NO_ROWS),
    ...((loading === 'first' || loading === 'refresh') && { wanted: AppConfig.PAGINATION_SIZE }),
    loading,
    failed: null,
    isStale: rows.isStale || rows.isOutdated || loading === 'update',
    isOutdated: false,
    isAwaited: rows.isAwaited || by !== 'others',
    turn: rows.turn + 1,
  }
}

/** The list after the user has changed `items` or taken some away, and the server has agreed. */
export function withItems<Item>(rows: PagedRows<Item>, items: Item[]): PagedRows<Item> {
  // The rows of the next page have moved up to where some are gone.
  const hasMoved = rows.hasMore && items.length < rows.items.length
  const changed = { ...rows, items, isStale: rows.isStale || hasMoved }
  // A load under way may not know of the change.
  return rows.loading ? begin(changed, rows.loading, 'others') : changed
}

/** The numbers of the pages that the load under way asks for. */
export function pagesToLoad({ loading, page, isStale }: PagedRows<unknown>): number[] {
  // Pages divide the rows as they are now: a page read behind old ones would skip some rows, or repeat them.
  const first = loading === 'more' && !isStale ? page + 1 : 1
  const last = loading === 'more' ? page + 1 : loading === 'update' ? page : 1
  return Array.from({ length: last - first + 1 }, (_, index) => first + index)
}

/** A reply without paging details has more to come when its page is full. */
export const hasMoreAfter = ({ body, data }: Extract<Reply<unknown[]>, { ok: true }>) =>
  data.length > 0 && (body.pagination ? body.pagination.has_more === 1 : data.length === AppConfig.PAGINATION_SIZE)

/** The list after the load under way, with a reply for each of its pages. */
export function withReplies<Item>(
  rows: PagedRows<Item>,
  replies: Reply<Item[]>[],
  keyOf: (item: Item) => string,
): PagedRows<Item> {
  const failure = replies.find((reply) => !reply.ok)
  if (failure) return withFailure(rows, failure)
  const pages = replies.filter((reply) => reply.ok)
  const last = pages.at(-1)
  if (!last) return rows

  const numbers = pagesToLoad(rows)
  const known = numbers.includes(1) ? [] : rows.items
  const all = [...known, ...pages.flatMap(({ data }) => data)]
  // A row that arrived at the server meanwhile has pushed others onto the next page, which brings them again.
  const items = [...new Map(all.map((item) => [keyOf(item), item])).values()]
  return {
    ...rows,
    items,
    page: Math.max(...numbers),
    // A server that gives the same page again and again would be asked for ever.
    hasMore: hasMoreAfter(last) && items.length > known.length,
    message: last.body.message ?? '',
    loading: null,
    isStale: false,
    isAwaited: false,
  }
}

function withFailure<Item>(rows: PagedRows<Item>, reply: Reply<Item[]>): PagedRows<Item> {
  const { loading, isAwaited } = rows
  const { message } = reply
  // The rows that the server refuses to hand out again may be gone.
  if (!isUnanswered(reply) && loading !== 'more')
    return { ...rows, ...NO_ROWS, loading: null, failed: 'first', isAwaited: true, message }
  return isAwaited ? { ...rows, loading: null, failed: loading, message } : { ...rows, loading: null }
}
