/*
 * Fetches a list of products and gives each one the category names of the list and the
 * sub-category that was asked for. A failed reply goes back unchanged.
 */
import { servicesActionExecute } from '../../actions/services'
import type { Id } from '../../api/byValue'
import { list, record, text } from '../../api/readers'
import { as, type Reply } from '../../api/reply'
import type { Call } from '../../api/useCall'
import { type StoreProduct, storeProduct } from './StoreProduct'

const productList = record({ products: list(storeProduct), category: text, sub_category: text })

/** What is sold in a sub-category; without one, what the store recommends. */
export async function fetchProducts(call: Call, subCategoryId?: Id): Promise<Reply<StoreProduct[]>> {
  // Compared with undefined rather than tested for truth, so an id of 0 would still ask for its
  // sub-category.
  const reply = await (
    subCategoryId === undefined
      ? call(servicesActionExecute, 'get_featured')
      : call(servicesActionExecute, 'get_products', { queryString: encodeURIComponent(subCategoryId) })
  ).then(as(productList))
  if (!reply.ok) return reply
  const { products, category, sub_category } = reply.data
  // The names of the list win, and an empty one leaves the product's own in place.
  const data = products.map((product) => ({
    ...product,
    category: category || product.category,
    subcategory: sub_category || product.subcategory,
    subCategoryId,
  }))
  return { ...reply, data }
}
