/*
 * Translates the state of a paged list into the props of a `RowList`. What is being read and what
 * has failed decide between spinner, failure and closing text, and whether these stand below the
 * rows or go to the row list as its failure.
 */
import { StyleSheet } from 'react-native'

import type { PagedListState } from '../api/usePagedList'
import { AppConfig } from '../platform/configuration'
import { AppText } from './AppText'
import { colors } from './colors'
import { ListSpinner } from './ListSpinner'
import { LoadFailure } from './LoadFailure'
import { type Rows, RowList } from './RowList'

interface Props<Item> extends Rows<Item> {
  list: PagedListState<Item>
}

/** Draws a list that comes page by page: rows, refreshing, the next page, the end, and what went wrong. */
export function PagedList<Item>({ list, ...rows }: Props<Item>) {
  const { shown, loading, failed, message } = list
  // A refresh doesn't count: it has its own sign in `isRefreshing`, and the rows stay known
  // meanwhile.
  const isReadingOn = loading === 'first' || loading === 'more'
  const failure = failed ? <LoadFailure message={message} onRetry={list.retry} /> : null

  function footer() {
    if (isReadingOn) return <ListSpinner />
    // Only a failed next page is told down here; other failures go through the `failure` prop, so
    // none shows twice.
    if (failed) return failed === 'more' ? failure : null
    // With a page size of 20, a finished list of 20 rows ends without a text, and one of 21 shows
    // it.
    const isLong = shown.length > AppConfig.PAGINATION_SIZE
    return isLong && !list.hasMore ? <AppText textStyle={styles.end}>{message}</AppText> : null
  }

  return (
    <RowList
      {...rows}
      items={shown}
      keyOf={list.keyOf}
      isKnown={!isReadingOn && !failed}
      // Who refreshes a long list looks at its beginning.
      failure={failed === 'more' ? null : failure}
      footer={footer()}
      isRefreshing={loading === 'refresh'}
      onRefresh={list.refresh}
      onEndReached={list.loadMore}
    />
  )
}

const styles = StyleSheet.create({
  end: { padding: 16, fontSize: 14, textAlign: 'center', color: colors.velmoraTagFontGrey },
})
