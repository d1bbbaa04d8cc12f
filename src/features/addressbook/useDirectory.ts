import { useEffect } from 'react'

import { useAppSelector } from '../../reducers/store'
import { noteDirectory, useFavourites } from './favourites'
import { useColleagues } from './useColleagues'

/** Everybody in the company; only the starred colleagues where just these are wanted. */
export function useDirectory(favouritesOnly?: boolean) {
  const { checkFavourite, countFor } = useFavourites()
  const username = useAppSelector((state) => state.authReducer.username)
  const list = useColleagues(
    '',
    favouritesOnly
      ? { shows: ({ employment_info_id }) => checkFavourite(employment_info_id), amount: countFor(username) }
      : undefined,
  )

  const { items, keyOf, page, hasMore, loading, failed } = list
  const isWhole = favouritesOnly && page > 0 && !hasMore && !loading && !failed
  useEffect(() => {
    if (isWhole) noteDirectory(username, new Set(items.map(keyOf)))
  }, [isWhole, items, keyOf, username])
  return list
}
