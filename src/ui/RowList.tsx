import type { ReactElement } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { EmptyState } from './EmptyState'
import { RefreshControl } from './RefreshControl'

/** What a screen says of its rows, whether they come at once or page by page. */
export interface Rows<Item> {
  renderItem: (item: Item, index: number) => ReactElement
  /** Stands above the rows and scrolls with them. */
  header?: ReactElement | null
  /** Stands in the place of the usual picture and text of an empty list. */
  emptyState?: ReactElement
}

interface Props<Item> extends Rows<Item> {
  items: Item[]
  keyOf: (item: Item, index: number) => string
  /** The server has said what there is, so that a list without rows is an empty one. */
  isKnown: boolean
  /** Says why the rows could not be loaded. */
  failure?: ReactElement | null
  footer?: ReactElement | null
  isRefreshing: boolean
  onRefresh: () => void
  onEndReached?: () => void
}

/** Draws the rows of `LoadedList` and of `PagedList`. */
export function RowList<Item>({ items, keyOf, renderItem, emptyState = <EmptyState />, ...rest }: Props<Item>) {
  return (
    <FlatList
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      initialNumToRender={15}
      // In screens. More of them take long to draw again whenever the user comes back to the list.
      windowSize={9}
      ListHeaderComponent={
        <>
          {rest.header}
          {rest.failure}
        </>
      }
      ListFooterComponent={rest.footer}
      ListFooterComponentStyle={styles.footer}
      ListEmptyComponent={rest.isKnown ? emptyState : null}
      refreshControl={<RefreshControl refreshing={rest.isRefreshing} onRefresh={rest.onRefresh} />}
      onEndReached={rest.onEndReached}
      onEndReachedThreshold={0.7}
      keyboardShouldPersistTaps="handled"
      // Rows that don't fill the screen must not seem to.
      contentContainerStyle={items.length === 0 && styles.empty}
      style={styles.list}
    />
  )
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  empty: { flexGrow: 1 },
  footer: { padding: 8 },
})
