/*
 * Declares one call under `v1/address-book/`, its query filling `{{queryString}}`.
 */
import { createController } from '../api/createController'

export const addressBookActionExecute = createController('v1/address-book/', {
  get_addressList: ['ADDRESS_BOOK_GET_ADDRESS_LIST', 'GET address-lists?{{queryString}}'],
})
