import { type DateList, rangesOf } from './dateLists'
import type { TravelFormLeg } from './EnteredTravel'

type DateFault = `travel.multi_city_travel.${'invalid_dates_prompt' | 'invalid_date' | 'half_range'}`

/** Whether each day is as late as the one before, or later. Those that aren't chosen yet don't count. */
function areInOrder(...days: string[]): boolean {
  const chosen = days.filter(Boolean)
  return chosen.every((day, index) => index === 0 || day >= (chosen[index - 1] ?? ''))
}

/** What is wrong with the days on which a leg begins and ends. It follows the one before, and its official dates. */
export function tripFault({ depart_date, return_date }: TravelFormLeg, previous?: TravelFormLeg): DateFault | null {
  if (!areInOrder(depart_date, return_date)) return 'travel.multi_city_travel.invalid_dates_prompt'
  const earlier = previous ? [previous.depart_date, ...rangesOf(previous, 'official_dates').map(({ end }) => end)] : []
  return earlier.every((day) => areInOrder(day, depart_date)) ? null : 'travel.multi_city_travel.invalid_date'
}

/** What is wrong with a list of dates. Each range has both days, comes after the one before and lies within the leg. */
export function listFault(leg: TravelFormLeg, list: DateList): DateFault | null {
  const ranges = rangesOf(leg, list)
  if (!ranges.every(({ start, end }) => areInOrder(start, end))) return 'travel.multi_city_travel.invalid_dates_prompt'
  const days = ranges.flatMap(({ start, end }) => [start, end])
  const isWithin = areInOrder(leg.depart_date, ...days) && areInOrder(...days, leg.return_date)
  if (!isWithin) return 'travel.multi_city_travel.invalid_date'
  return days.every(Boolean) ? null : 'travel.multi_city_travel.half_range'
}

const hasFault = (leg: TravelFormLeg, previous?: TravelFormLeg): boolean =>
  Boolean(tripFault(leg, previous) ?? listFault(leg, 'official_dates') ?? listFault(leg, 'accommodation_dates'))

/** A leg whose return doesn't show, without it where it doesn't fit the dates that do. */
export const withFittingReturn = (leg: TravelFormLeg): TravelFormLeg =>
  hasFault(leg) ? { ...leg, return_date: '' } : leg

/** The numbers of the legs, from 1, whose dates can't be sent. */
export const invalidLegs = (legs: TravelFormLeg[]): number[] =>
  legs.flatMap((leg, index) => (hasFault(leg, legs[index - 1]) ? [index + 1] : []))
