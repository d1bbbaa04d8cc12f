import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import type { PagedListState } from '../api/usePagedList'
import { AppConfig } from '../platform/configuration'
import { RefreshControl } from './RefreshControl'
import { AppText } from './AppText'
import { colors } from './colors'
import { EmptyState } from './EmptyState'
import { LoadFailure } from './LoadFailure'
import { Spinner } from './Spinner'

interface Props<Item> {
  list: PagedListState<Item>
  renderItem: (item: Item, index: number) => ReactElement
  header?: ReactElement
  emptyStateText?: string
  /** Stands in the place of the usual picture and text of an empty list. */
  emptyState?: ReactElement
  testID?: string
}

/** Draws a list that comes page by page: rows, refreshing, the next page, the end, and what went wrong. */
export function PagedList<Item>({ list, renderItem, header, ...rest }: Props<Item>) {
  const { loading, failed, message } = list
  const failure = failed ? <LoadFailure message={message} onRetry={list.retry} /> : null

  function footer() {
    if (loading === 'first' || loading === 'more') return <Spinner size="large" />
    if (failed) return failed === 'more' ? failure : null
    const isLong = list.shown.length > AppConfig.PAGINATION_SIZE
    return isLong && !list.hasMore ? <AppText textStyle={styles.end}>{message}</AppText> : null
  }

  return (
    <FlatList
      testID={rest.testID}
      data={list.shown}
      keyExtractor={list.keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      initialNumToRender={15}
      // In screens. More of them take long to draw again whenever the user comes back to the list.
      windowSize={9}
      ListHeaderComponent={
        <>
          {header}
          {/* Who refreshes a long list looks at its beginning. */}
          {failed === 'more' ? null : failure}
        </>
      }
      ListFooterComponent={footer()}
      ListFooterComponentStyle={styles.footer}
      ListEmptyComponent={
        loading || failed ? null : (rest.emptyState ?? <EmptyState emptyStateText={rest.emptyStateText} />)
      }
      refreshControl={<RefreshControl refreshing={loading === 'refresh'} onRefresh={list.refresh} />}
      onEndReached={list.loadMore}
      onEndReachedThreshold={0.7}
      keyboardShouldPersistTaps="handled"
      // Rows that don't fill the screen must not seem to.
      contentContainerStyle={list.shown.length === 0 && styles.empty}
      style={styles.list}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { flexGrow: 1 },
  footer: { padding: 8 },
  end: { padding: 16, fontSize: 14, textAlign: 'center', color: colors.velmoraTagFontGrey },
})
