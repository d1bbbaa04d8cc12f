/*
 * Reads a catalogue of services, from categories down to products, with its history and
 * transactions, and posts payments, purchases and redemptions.
 */
import { createController } from '../api/createController'

/**
 * Subcategories and products take their parent as a piece of the path through `{{queryString}}`,
 * without a `?`.
 */
export const servicesActionExecute = createController('v1/services/', {
  get_categories: ['SERVICES_GET_CATEGORIES', 'GET getCategories'],
  get_subCategories: ['SERVICES_GET_SUBCATEGORIES', 'GET getSubCategories/{{queryString}}'],
  get_products: ['SERVICES_GET_PRODUCTS', 'GET getProducts/{{queryString}}'],
  get_featured: ['SERVICES_GET_FEATURED', 'GET featured'],
  get_history: ['SERVICES_GET_HISTORY', 'GET history'],
  get_transaction: ['SERVICES_GET_TRANSACTION', 'GET transaction/{{id}}'],
  post_payment: ['SERVICES_POST_PAYMENT', 'POST payment'],
  post_purchase: ['SERVICES_POST_PURCHASE', 'POST purchase'],
  post_redeem: ['SERVICES_POST_REDEEM', 'POST redeem'],
})
