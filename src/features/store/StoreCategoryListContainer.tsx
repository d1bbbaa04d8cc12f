/*
 * Lays out the categories it is given in a grid of three columns. It loads and filters nothing, so
 * whoever opens it settles which ones appear, and in what order. What a tap does is left to
 * CategoryTile.
 */
import { FlatList, StyleSheet } from 'react-native'

import { list, record, type ValueOf } from '../../api/readers'
import { t } from '../../texts/translator'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { CategoryTile } from './CategoryTile'
import { storeCategory } from './StoreProduct'

export const reads = record({ products: list(storeCategory) })

/** All categories at a glance. */
export default function StoreCategoryListContainer({ products }: ValueOf<typeof reads>) {
  return (
    <ScreenLayout
      headerText={t('store.shop_by_products')}
      firebase={{
        sceneName: 'services_category_product_screen',
        className: 'ServicesCategoryProductScreen',
        logEvent: 'view_services_product_category',
      }}
    >
      <FlatList
        data={products}
        numColumns={3}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <CategoryTile category={item} style={styles.tile} />}
        contentContainerStyle={styles.grid}
      />
    </ScreenLayout>
  )
}

/**
 * The share of 33.33% belongs to the three columns above and must change with them. Seven
 * categories make rows of 3, 3 and 1, and the single tile keeps its third.
 */
const styles = StyleSheet.create({
  grid: { paddingVertical: 20, paddingHorizontal: 12 },
  // The last row may hold fewer.
  tile: { flexBasis: '33.33%', maxWidth: '33.33%', marginBottom: 12 },
})
