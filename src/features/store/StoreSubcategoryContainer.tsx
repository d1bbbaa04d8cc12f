import { FlatList } from 'react-native'

import { servicesActionExecute } from '../../actions/services'
import { list, record, type ValueOf } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { EmptyState } from '../../ui/EmptyState'
import { LoadFailure } from '../../ui/LoadFailure'
import { RefreshControl } from '../../ui/RefreshControl'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { storeCategory, storeSubcategory } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'

export const reads = record({ item: storeCategory })

const subcategoryList = record({ sub_categories: list(storeSubcategory) })

/** What a category is divided into. */
export default function StoreSubcategoryContainer({ item }: ValueOf<typeof reads>) {
  const { categoryName } = item
  const { busy, call } = useCall()
  const { data, body, failure, reload } = useLoad(() =>
    call(servicesActionExecute, 'get_subCategories', { queryString: encodeURIComponent(item.id) }).then(
      as(subcategoryList),
    ),
  )
  return (
    <ScreenLayout
      headerText={categoryName}
      busy={busy && !body}
      firebase={{
        sceneName: `services_${categoryName}_screen`,
        className: `Services${categoryName}Screen`,
        logEvent: 'view_category_services',
        parameters: { category_name: categoryName },
      }}
    >
      <FlatList
        data={data?.sub_categories}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item: subcategory }) => (
          <StoreProductRow
            image={subcategory.image}
            name={subcategory.subCategoryName}
            onPress={() => {
              const { subCategoryName } = subcategory
              firebaseLogEvent('click_product_sub_category_services', { sub_category_name: subCategoryName })
              open('StoreProductContainer', { item: subcategory })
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
