/*
 * Pages through the directory with an empty search and, for favourites, filters it and notes which
 * stars it lacks.
 */
import { useEffect } from 'react'

import { usePerson } from '../../reducers/usePerson'
import { noteDirectory, useFavourites } from './favourites'
import { useColleagues } from './useColleagues'

/** Everybody in the company; only the starred colleagues where just these are wanted. */
export function useDirectory(favouritesOnly?: boolean) {
  const { checkFavourite, countFor } = useFavourites()
  const { id: person } = usePerson()
  const list = useColleagues(
    '',
    favouritesOnly
      ? { shows: ({ employment_info_id }) => checkFavourite(employment_info_id), amount: countFor(person) }
      : undefined,
  )

  const { items, keyOf, page, hasMore, loading, failed } = list
  // Holds once the last page has arrived without failure. Noting earlier would count starred
  // colleagues on later pages as absent.
  const isWhole = favouritesOnly && page > 0 && !hasMore && !loading && !failed
  useEffect(() => {
    if (isWhole) noteDirectory(person, new Set(items.map(keyOf)))
  }, [isWhole, items, keyOf, person])
  return list
}
