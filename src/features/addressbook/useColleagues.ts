import { useEffect } from 'react'

import { addressBookActionExecute } from '../../actions/addressBook'
import { list as listOf } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { usePagedList } from '../../api/usePagedList'
import { useAppSelector } from '../../reducers/store'
import { addressBookEntry } from './AddressBookEntry'
import { noteDirectory, useFavourites } from './favourites'

/** The colleagues whose names hold a text, or everybody; only the starred ones where just these are wanted. */
export function useColleagues(search: string, favouritesOnly?: boolean) {
  const { call } = useCall()
  const { checkFavourite, countFor } = useFavourites()
  const username = useAppSelector((state) => state.authReducer.username)
  const list = usePagedList({
    query: search,
    load: (page) =>
      call(addressBookActionExecute, 'get_addressList', {
        queryString: `&search=${encodeURIComponent(search)}${page > 1 ? `&page=${page}` : ''}`,
      }).then(as(listOf(addressBookEntry))),
    keyOf: ({ employment_info_id, id }) => String(employment_info_id || id),
    shows: favouritesOnly ? ({ employment_info_id }) => checkFavourite(employment_info_id) : undefined,
    most: favouritesOnly ? countFor(username) : undefined,
  })

  const { items, keyOf, page, hasMore, loading, failed } = list
  const isWhole = favouritesOnly && page > 0 && !hasMore && !loading && !failed
  useEffect(() => {
    if (isWhole) noteDirectory(username, new Set(items.map(keyOf)))
  }, [isWhole, items, keyOf, username])
  return list
}
