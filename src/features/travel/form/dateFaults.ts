import { type DateList, isShown } from './dateLists'
import type { ClaimableDateRange, TravelFormLeg } from './EnteredTravel'

export type DateFault = 'travel.multi_city_travel.invalid_dates_prompt' | 'travel.multi_city_travel.invalid_date'

/** Whether each day is as late as the one before, or later. Those that aren't chosen yet don't count. */
function areInOrder(...days: string[]): boolean {
  const chosen = days.filter(Boolean)
  return chosen.every((day, index) => index === 0 || day >= (chosen[index - 1] ?? ''))
}

const isHalfChosen = ({ start, end }: ClaimableDateRange) => Boolean(start) !== Boolean(end)

const shownRanges = (leg: TravelFormLeg, list: DateList) => (isShown(leg, list) ? leg[list] : [])

/** What is wrong with the days on which a leg begins and ends. It follows the one before, and its official dates. */
export function tripFault({ depart_date, return_date }: TravelFormLeg, previous?: TravelFormLeg): DateFault | null {
  if (!areInOrder(depart_date, return_date)) return 'travel.multi_city_travel.invalid_dates_prompt'
  const earlier = previous
    ? [previous.depart_date, ...shownRanges(previous, 'official_dates').map(({ end }) => end)]
    : []
  return earlier.every((day) => areInOrder(day, depart_date)) ? null : 'travel.multi_city_travel.invalid_date'
}

/** What is wrong with a list of dates: each range comes after the one before, and all lie within the leg. */
export function listFault(leg: TravelFormLeg, list: DateList): DateFault | null {
  const ranges = shownRanges(leg, list)
  if (!ranges.every(({ start, end }) => areInOrder(start, end))) return 'travel.multi_city_travel.invalid_dates_prompt'
  const days = ranges.flatMap(({ start, end }) => [start, end])
  const isWithin = areInOrder(leg.depart_date, ...days) && areInOrder(...days, leg.return_date)
  return isWithin ? null : 'travel.multi_city_travel.invalid_date'
}

/** By the time it is sent, a range needs both of its days. */
const canSend = (leg: TravelFormLeg, list: DateList) =>
  listFault(leg, list) === null && !shownRanges(leg, list).some(isHalfChosen)

/** A leg whose return doesn't show, without it where it doesn't fit the dates that do. */
export const withFittingReturn = (leg: TravelFormLeg): TravelFormLeg =>
  tripFault(leg) || listFault(leg, 'official_dates') || listFault(leg, 'accommodation_dates')
    ? { ...leg, return_date: '' }
    : leg

/** The numbers of the legs, from 1, whose dates can't be sent. */
export const invalidLegs = (legs: TravelFormLeg[]): number[] =>
  legs.flatMap((leg, index) => {
    const isValid =
      tripFault(leg, legs[index - 1]) === null && canSend(leg, 'official_dates') && canSend(leg, 'accommodation_dates')
    return isValid ? [] : [index + 1]
  })
