import type { Flag, Id } from '../../api/byValue'
import type { Approval } from '../../requests/Approval'
import type { ClaimableDateRange } from './form/EnteredTravel'

/** One way of a trip, and back where its type has that, as the server writes it. */
export interface TravelLeg {
  travel_mode_of_transport_id?: Id | null
  mode_of_transport?: string | null
  travel_from?: string | null
  travel_to?: string | null
  /** "2024-03-01", as the return. */
  depart_date?: string | null
  return_date?: string | null
  has_official_date?: Flag
  official_dates: ClaimableDateRange[]
  required_accommodation?: Flag
  accommodation_dates: ClaimableDateRange[]
  travel_preference?: string | null
  hotel_preference?: string | null
}

/** A file of the travel desk, such as a ticket. Its name has an extension. */
export interface TravelDeskFile {
  name: string
  url: string
}

/** A trip that somebody has asked for, in full. */
export interface TravelRequest {
  user_travel_request_id: Id
  request_code: string
  /** Its place among the `travelTypes`. */
  travel_type: number | string
  travel_type_string?: string | null
  request_status: number
  travel_region_id?: Id | null
  region?: string | null
  travel_purpose_id?: Id | null
  purpose?: string | null
  /** "-" where the requester says that there is none. */
  travel_training_code_id?: Id | null
  training_code?: string | null
  description?: string | null
  company_name?: string | null
  /** Who sent it in the requester's place. */
  request_by?: string | null
  /** The travel desk took it back to have it changed. */
  withdraw_by_travel_desk?: Flag
  travel_legs: TravelLeg[]
  approvals: (Approval & { approval_remarks?: string | null })[]
  attachments?: TravelDeskFile[] | null
}
