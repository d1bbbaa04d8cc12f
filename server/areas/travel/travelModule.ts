/*
 * Tells the shared request code where trips are kept and how to name, number and date them. The
 * days come from the legs: spanOf finds the first and last, and daysOf fills in those between.
 */
import dayjs from 'dayjs'

import type { RequestModule } from '../../requests/requestModule'
import type { Plan, Trip } from './Trip'

/** Where it begins and where it ends: "Kuala Lumpur - Penang". */
export const routeOf = ({ legs }: Plan): string => `${legs[0]?.from} - ${legs.at(-1)?.to}`

/** The first and the last day of a trip, work and nights included. */
export function spanOf({ legs }: Plan) {
  // Days written as YYYY-MM-DD sort as text in the order of time. The empty return of a one-way
  // leg is dropped, or it would sort first and become the start.
  const days = legs
    .flatMap((leg) => [
      leg.departure,
      leg.return,
      ...[...(leg.official ?? []), ...(leg.accommodation ?? [])].map(({ end }) => end),
    ])
    .filter(Boolean)
    .sort()
  return { start: days[0] ?? '', end: days.at(-1) ?? '' }
}

function daysOf(plan: Plan): string[] {
  const { start, end } = spanOf(plan)
  // Both ends count, hence the 1: from 1 to 5 March the difference is 4, which makes 5 days.
  return Array.from({ length: dayjs(end).diff(start, 'days') + 1 }, (_, index) =>
    dayjs(start).add(index, 'days').format('YYYY-MM-DD'),
  )
}

export const travelModule: RequestModule<Trip> = {
  key: 'travels',
  link: 'travel',
  noun: 'Travel request',
  requestsOf: ({ travel }) => travel.trips,
  describe: (trip) => {
    const destination = trip.legs.at(-1)?.to
    return {
      title: `Trip to ${destination}`,
      subject: `a trip to ${destination}`,
      code: `TR-${String(trip.id).padStart(5, '0')}`,
      dates: daysOf(trip),
    }
  },
}
