import { addressBookActionExecute } from '../../actions/addressBook'
import { asRecords } from '../../api/replyShapes'
import { useCall } from '../../api/useCall'
import { usePagedList } from '../../api/usePagedList'
import type { AddressBookEntry } from './AddressBookEntry'
import { useFavourites } from './favourites'

/** The colleagues whose names hold a text, or everybody; only the starred ones where just these are wanted. */
export function useColleagues(search: string, favouritesOnly?: boolean) {
  const { call } = useCall()
  const { checkFavourite, count } = useFavourites()
  return usePagedList({
    query: search,
    load: (page) =>
      call(addressBookActionExecute, 'get_addressList', {
        queryString: `&search=${encodeURIComponent(search)}${page > 1 ? `&page=${page}` : ''}`,
      }).then(asRecords<AddressBookEntry>('name', 'functional_title', 'organisation', 'employee_number')),
    keyOf: ({ employment_info_id, id }) => String(employment_info_id ?? id),
    shows: favouritesOnly ? ({ employment_info_id }) => checkFavourite(employment_info_id) : undefined,
    most: favouritesOnly ? count : undefined,
  })
}
