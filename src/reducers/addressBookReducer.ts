/*
 * Keeps the address list that was loaded last, with its paging details and message.
 */
import { noPage, page } from './rules'
import { slice } from './slice'

export const addressBookReducer = slice(
  { ...noPage, addressBookList: [] as unknown, paginationMessage: '' },
  { ADDRESS_BOOK_GET_ADDRESS_LIST: { success: page('addressBookList', 'paginationMessage') } },
)
