/*
 * Lists the sub-categories of one category and opens the product screen for the one that is
 * tapped. The category comes in as a prop, its id goes out with the request, and `subcategoryList`
 * reads the reply before `LoadedList` turns its entries into rows. The category's name serves both
 * as the header and as part of the analytics names.
 */
import { servicesActionExecute } from '../../actions/services'
import { list, record, type ValueOf } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { storeCategory, storeSubcategory } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'

/**
 * The component takes the type of its props from this reader, so a further field of the category
 * has to be read by `storeCategory` before the screen can use it.
 */
export const reads = record({ item: storeCategory })

const subcategoryList = record({ sub_categories: list(storeSubcategory) })

/** What a category is divided into. */
export default function StoreSubcategoryContainer({ item }: ValueOf<typeof reads>) {
  const { categoryName } = item
  const { call } = useCall()
  // The id is encoded because it becomes part of a query string, where a character such as "&"
  // would otherwise change the request.
  const subcategories = useLoad(() =>
    call(servicesActionExecute, 'get_subCategories', { queryString: encodeURIComponent(item.id) }).then(
      as(subcategoryList),
    ),
  )
  return (
    <ScreenLayout
      headerText={categoryName}
      firebase={{
        sceneName: `services_${categoryName}_screen`,
        className: `Services${categoryName}Screen`,
        logEvent: 'view_category_services',
        parameters: { category_name: categoryName },
      }}
    >
      <LoadedList
        load={subcategories}
        items={subcategories.data?.sub_categories}
        keyOf={({ id }) => String(id)}
        renderItem={(subcategory) => (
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
      />
    </ScreenLayout>
  )
}
