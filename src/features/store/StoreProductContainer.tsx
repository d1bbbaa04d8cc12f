import { FlatList } from 'react-native'

import { record, type ValueOf } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { RefreshControl } from '../../ui/RefreshControl'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { fetchProducts } from './fetchProducts'
import { storeSubcategory } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'

export const reads = record({ item: storeSubcategory })

/** What is sold in a sub-category. */
export default function StoreProductContainer({ item }: ValueOf<typeof reads>) {
  const { subCategoryName } = item
  const { busy, call } = useCall()
  const { data: products, body, failure, reload } = useLoad(() => fetchProducts(call, item.id))
  // What was just bought may have been the last one.
  useRecordChanges(reload)
  return (
    <ScreenLayout
      headerText={subCategoryName}
      busy={busy && !body}
      firebase={{
        sceneName: `services_${subCategoryName}_screen`,
        className: `Services${subCategoryName}Screen`,
        logEvent: 'view_product_sub_category_services',
        parameters: { sub_category_name: subCategoryName },
      }}
    >
      <FlatList
        data={products}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: product }) => (
          <StoreProductRow
            image={product.image}
            name={product.title}
            product={product}
            onPress={() => {
              firebaseLogEvent('click_product_services', { product_name: product.title })
              open('StoreProductDetailContainer', { item: product })
            }}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={body ? <EmptyState /> : null}
        refreshControl={<RefreshControl refreshing={busy && Boolean(body)} onRefresh={reload} />}
        contentContainerStyle={{ flexGrow: 1 }}
      />
    </ScreenLayout>
  )
}
