/*
 * Lists the products of the one sub-category that the opener hands over, and leads from a row to
 * the product's detail page. The list is loaded by the sub-category's id, and once more whenever
 * records are reported as changed; `LoadedList` gets the load itself as well as its items.
 */
import { record, type ValueOf } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { fetchProducts } from './fetchProducts'
import { storeSubcategory } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'

export const reads = record({ item: storeSubcategory })

/** What is sold in a sub-category. */
export default function StoreProductContainer({ item }: ValueOf<typeof reads>) {
  const { subCategoryName } = item
  const { call } = useCall()
  // The id narrows the request to this sub-category; the store's home page makes the same call
  // without one.
  const products = useLoad(() => fetchProducts(call, item.id))
  // What was just bought may have been the last one.
  useRecordChanges(products.reload)
  return (
    <ScreenLayout
      headerText={subCategoryName}
      firebase={{
        sceneName: `services_${subCategoryName}_screen`,
        className: `Services${subCategoryName}Screen`,
        logEvent: 'view_product_sub_category_services',
        parameters: { sub_category_name: subCategoryName },
      }}
    >
      <LoadedList
        load={products}
        items={products.data}
        keyOf={({ id }) => String(id)}
        renderItem={(product) => (
          <StoreProductRow
            image={product.image}
            name={product.title}
            product={product}
            onPress={() => {
              firebaseLogEvent('click_product_services', { product_name: product.title })
              // The detail page draws this copy at once, then looks for a newer one by its id.
              open('StoreProductDetailContainer', { item: product })
            }}
          />
        )}
      />
    </ScreenLayout>
  )
}
