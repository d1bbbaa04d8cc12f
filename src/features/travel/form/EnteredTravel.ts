import type { Id } from '../../../api/byValue'

/** Days such as "2024-03-01"; empty until they are chosen. */
export interface ClaimableDateRange {
  start: string
  end: string
}

/** One way from a place to another, and back where the type of the trip has one. What isn't chosen yet is empty. */
export interface TravelFormLeg {
  travel_mode_of_transport_id: Id
  travel_from: string
  travel_to: string
  /** "2024-03-01", as the return. */
  depart_date: string
  return_date: string
  /** Whether the official dates show. */
  is_official_date: boolean
  official_dates: ClaimableDateRange[]
  is_accomodation: boolean
  accommodation_dates: ClaimableDateRange[]
  travel_preference: string
  hotel_preference: string
  isCollapsed?: boolean
}

/** All that a user enters to ask for a trip. What isn't chosen yet is empty. */
export interface EnteredTravel {
  travel_region_id: Id
  travel_purpose_id: Id
  /** "-" where the user says that there is none. */
  travel_training_code_id: Id
  description: string
  travel_legs: TravelFormLeg[]
}
