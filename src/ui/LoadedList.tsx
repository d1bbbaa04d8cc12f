import { useState } from 'react'

import type { LoadState } from '../api/useLoad'
import { ListSpinner } from './ListSpinner'
import { LoadFailure } from './LoadFailure'
import { type Rows, RowList } from './RowList'

interface Props<Item> extends Rows<Item> {
  /** What `useLoad` yields. */
  load: Pick<LoadState<unknown>, 'data' | 'isLoading' | 'isRefused' | 'failure' | 'reload'>
  /** The rows to be seen of what was loaded. */
  items?: Item[]
  keyOf: (item: Item, index: number) => string
  /** The device keeps the rows from one visit to the next, also when the server refuses to list them. */
  areKept?: boolean
}

/** Draws a list that comes at once: rows, refreshing, and what went wrong. */
export function LoadedList<Item>({ load, items = [], areKept, ...rows }: Props<Item>) {
  const { data, isLoading, isRefused, failure, reload } = load
  const [isRefreshing, setIsRefreshing] = useState(false)
  if (isRefreshing && !isLoading) setIsRefreshing(false)
  // The rows that the server refuses to hand out again may be gone.
  const shown = isRefused && !areKept ? [] : items
  const isFirst = isLoading && data === undefined && shown.length === 0

  function refresh() {
    setIsRefreshing(true)
    reload()
  }

  return (
    <RowList
      {...rows}
      items={shown}
      isKnown={data !== undefined && !failure}
      failure={failure ? <LoadFailure message={failure} onRetry={refresh} /> : null}
      footer={isFirst ? <ListSpinner /> : null}
      isRefreshing={isRefreshing && !isFirst}
      onRefresh={refresh}
    />
  )
}
