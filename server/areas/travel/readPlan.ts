/*
 * Turns the unchecked fields of a trip's form into a plan, and throws a refusal at the first thing
 * that is wrong. The choices for the whole trip are read first, then each leg by itself, and at
 * last the legs are compared with one another. Days remain texts throughout.
 */
import { isDay } from '../../clock'
import { refuse, text } from '../../routes'
import { hotels, NO_TRAINING, purposes, regions, trainingCodes, transports } from './choices'
import type { Leg, Plan, Stay } from './Trip'

type Fields = Record<string, unknown>

/**
 * Anything but a list counts as an empty one. `Object` turns an entry such as null into an object
 * without fields, so that reading from it doesn't fail.
 */
const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.map(Object) : [])

/**
 * Days written as "YYYY-MM-DD" sort as text in the order of time. Equal neighbours are fine.
 */
const isAscending = (days: string[]) => days.every((day, index) => index === 0 || (days[index - 1] ?? '') <= day)

function choose(choices: { id: string }[], id: unknown, complaint: string): string {
  const chosen = choices.find((choice) => choice.id === text(id))
  if (!chosen) throw refuse(complaint)
  return chosen.id
}

function readLeg(leg: Fields, number: number, type: Plan['type']): Leg {
  const complain = (complaint: string) => refuse(`Travel leg ${number}: ${complaint}`)

  // Gives nothing when no stay is wanted, but an empty list when one is wanted without days. It
  // uses `departure` and `back`, so it can be called only once these are set and checked.
  function readStays(isWanted: unknown, ranges: unknown): Stay[] | undefined {
    if (!isWanted) return undefined
    const stays = listOf(ranges).map(({ start, end }) => ({ start: text(start), end: text(end) }))
    const days = stays.flatMap(({ start, end }) => [start, end])
    if (!days.every(isDay)) throw complain('these are not all dates.')
    // On a trip without a return the '9' stands in as the last day, since it sorts after any year
    // that begins with 2.
    if (!isAscending([departure, ...days, back || '9'])) {
      throw complain('official dates and accommodation must follow each other within the trip.')
    }
    return stays
  }

  const departure = text(leg.depart_date)
  // A return day sent with a one-way trip is dropped unread.
  const back = type === 1 ? '' : text(leg.return_date)
  const from = text(leg.travel_from).trim()
  const to = text(leg.travel_to).trim()
  const hotel = text(leg.hotel_preference)
  const preference = text(leg.travel_preference)
  const transport = choose(
    transports,
    leg.travel_mode_of_transport_id,
    `Travel leg ${number}: please choose how you travel.`,
  )
  if (!from || !to) throw complain('please say where it begins and where it ends.')
  if (!isDay(departure)) throw complain('please choose the day of departure.')
  // Only a trip there and back needs a return; through several cities it may be missing, but if
  // given it must be a day.
  if (back ? !isDay(back) : type === 0) throw complain('please choose the day of return.')
  if (back && back < departure) throw complain('the return lies before the departure.')
  if (hotel && !hotels.includes(hotel)) throw complain('we have no agreement with this hotel.')
  if (preference.length > 1500) throw complain('the preferences are too long.')
  const official = readStays(leg.has_official_date, leg.official_dates)
  // Official time without days becomes a single stay over the whole leg, or just the day of
  // departure if there is no return. Accommodation without days stays an empty list.
  return {
    transport,
    from,
    to,
    departure,
    return: back,
    official: official?.length === 0 ? [{ start: departure, end: back || departure }] : official,
    accommodation: readStays(leg.required_accommodation, leg.accommodation_dates),
    hotel,
    preference,
  }
}

/** What the form of a trip sent. Refuses what can't be travelled. */
export function readPlan(body: Fields): Plan {
  const type = ([0, 1, 2] as const).find((one) => one === Number(body.travel_type))
  if (type === undefined) throw refuse('Please choose the type of the trip.')
  const region = choose(regions, body.travel_region_id, 'Please choose the region.')
  const purpose = choose(purposes, body.travel_purpose_id, 'Please choose the purpose of the trip.')
  const trainingCode = text(body.travel_training_code_id)
  if (trainingCode) choose([NO_TRAINING, ...trainingCodes], trainingCode, 'This training code is no longer used.')
  const description = text(body.description)
  if (description.length > 1500) throw refuse('The description is too long.')

  const legs = listOf(body.travel_legs).map((leg, index) => readLeg(leg, index + 1, type))
  if (legs.length < 1 || legs.length > (type === 2 ? 5 : 1)) throw refuse('The trip has too few or too many legs.')
  // A leg may begin on the day the last official stay before it ends, but no earlier: after a stay
  // until 2027-03-05, a departure on 2027-03-04 is refused. The return day of the earlier leg is
  // not compared.
  const early = legs.findIndex(({ departure }, index) => {
    const before = legs[index - 1]
    return before && !isAscending([before.departure, before.official?.at(-1)?.end ?? before.departure, departure])
  })
  // -1 means that all legs are in order, and the first has none before it. An index of 1 names leg
  // 2 and leg 1.
  if (early > 0) throw refuse(`Travel leg ${early + 1} begins before leg ${early} is over.`)
  return { type, region, purpose, trainingCode, description, legs }
}
