import { useState } from 'react'

import type { LoadState } from '../api/useLoad'
import { LoadFailure } from './LoadFailure'
import { type Rows, RowList } from './RowList'
import { Spinner } from './Spinner'

interface Props<Item> extends Rows<Item> {
  /** What `useLoad` yields. */
  load: Pick<LoadState<unknown>, 'data' | 'isLoading' | 'isRefused' | 'failure' | 'reload'>
  /** The rows to be seen of what was loaded. */
  items?: Item[]
  keyOf: (item: Item, index: number) => string
}

/** Draws a list that comes at once: rows, refreshing, and what went wrong. */
export function LoadedList<Item>({ load, items = [], ...rows }: Props<Item>) {
  const { data, isLoading, isRefused, failure, reload } = load
  const [isPulled, setIsPulled] = useState(false)
  if (isPulled && !isLoading) setIsPulled(false)

  return (
    <RowList
      {...rows}
      // The rows that the server refuses to hand out again may be gone.
      items={isRefused ? [] : items}
      isKnown={data !== undefined && !failure}
      failure={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      // A screen may have rows of an earlier visit.
      footer={isLoading && data === undefined && items.length === 0 ? <Spinner size="large" /> : null}
      isRefreshing={isPulled}
      onRefresh={() => {
        setIsPulled(true)
        reload()
      }}
    />
  )
}
