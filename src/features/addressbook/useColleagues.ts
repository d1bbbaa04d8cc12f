import { addressBookActionExecute } from '../../actions/addressBook'
import { list } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { usePagedList } from '../../api/usePagedList'
import { type AddressBookEntry, addressBookEntry } from './AddressBookEntry'

/** Which of them are to be seen, and how many these are in all. */
interface Shown {
  shows?: (colleague: AddressBookEntry) => boolean
  amount?: number
}

/** The colleagues whose names hold a text, or everybody. */
export function useColleagues(search: string, shown?: Shown) {
  const { call } = useCall()
  return usePagedList({
    query: search,
    load: (page) =>
      call(addressBookActionExecute, 'get_addressList', {
        queryString: `&search=${encodeURIComponent(search)}${page > 1 ? `&page=${page}` : ''}`,
      }).then(as(list(addressBookEntry))),
    keyOf: ({ employment_info_id, id }) => String(employment_info_id || id),
    ...shown,
  })
}
