import { day, flag, id, list, type Read, record, text, type ValueOf } from '../../../api/readers'

/** Days such as "2024-03-01"; empty until they are chosen. */
export const claimableDateRange = record({ start: day, end: day })
export type ClaimableDateRange = ValueOf<typeof claimableDateRange>

export const blankRange = claimableDateRange({})

/** The form always shows one of them to be filled in. */
const atLeastOne =
  <Item>(read: Read<Item>): Read<Item[]> =>
  (value) => {
    const items = list(read)(value)
    return items.length > 0 ? items : [read(undefined)]
  }

/** One way from a place to another, and back where the type of the trip has one. What isn't chosen yet is empty. */
export const travelFormLeg = record({
  travel_mode_of_transport_id: id,
  travel_from: text,
  travel_to: text,
  depart_date: day,
  return_date: day,
  /** Whether the official dates show. */
  is_official_date: flag,
  official_dates: atLeastOne(claimableDateRange),
  is_accomodation: flag,
  accommodation_dates: atLeastOne(claimableDateRange),
  travel_preference: text,
  hotel_preference: text,
  isCollapsed: flag,
})
export type TravelFormLeg = ValueOf<typeof travelFormLeg>

export const blankLeg = travelFormLeg({})

/**
 * All that a user enters to ask for a trip. What isn't chosen yet is empty, never undefined: so the compiler says who else has
 * to know a new field, here or in a leg. It can't say that `RequestFields` or `LegFields` ask for it, that
 * `TravelRequestDetails` or `TravelLegDetails` show it, and that the development server keeps it in its `Plan` or `Leg` and
 * hands it out again in `records.ts`.
 */
export const enteredTravel = record({
  travel_region_id: id,
  travel_purpose_id: id,
  /** "-" where the user says that there is none. */
  travel_training_code_id: id,
  description: text,
  travel_legs: atLeastOne(travelFormLeg),
})
export type EnteredTravel = ValueOf<typeof enteredTravel>
