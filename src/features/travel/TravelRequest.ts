import type { Flag, Id } from '../../api/byValue'

/** In the order of the numbers by which the server knows them. */
export const travelTypes = ['return', 'one_way', 'multi_city'] as const
export type TravelType = (typeof travelTypes)[number]

/** From one day to another, each written "2024-03-01". */
export interface ClaimableDateRange {
  start: string
  end: string
}

/** One stage of a trip, as it is sent and kept in drafts. */
export interface TravelLegBody {
  travel_mode_of_transport_id: string
  travel_from: string
  travel_to: string
  /** "2024-03-01", or empty. */
  depart_date: string
  /** Always empty on a one-way trip. */
  return_date: string
  has_official_date: boolean
  official_dates: ClaimableDateRange[]
  required_accommodation: boolean
  accommodation_dates: ClaimableDateRange[]
  travel_preference: string
  hotel_preference?: string
}

/** What `post_travelRequest` sends. */
export interface TravelRequestBody {
  travel_purpose_id: string
  /** "-" where no training code applies. */
  travel_training_code_id?: string
  travel_region_id: string
  /** Its place among the `travelTypes`. */
  travel_type: number
  travel_legs: TravelLegBody[]
  description: string
  /** The request that this one takes the place of, once the travel desk has withdrawn it. */
  id?: Id
  /** Names the manager for whom it is sent. */
  queryString?: string
}

/** One stage of a trip, as the server writes it. */
export interface TravelLeg {
  travel_mode_of_transport_id?: Id | null
  mode_of_transport?: string | null
  travel_from?: string | null
  travel_to?: string | null
  depart_date?: string | null
  return_date?: string | null
  has_official_date?: Flag
  official_dates?: ClaimableDateRange[] | null
  required_accommodation?: Flag
  accommodation_dates?: ClaimableDateRange[] | null
  travel_preference?: string | null
  hotel_preference?: string | null
}

/** An approver's part in the decision, as the server writes it. */
export interface TravelApproval {
  /** Missing once the approver's account was closed. */
  user?: { name: string } | null
  approval_status: number
  on_behalf_by?: string | null
  approval_remarks?: string | null
  company_position_name?: string | null
  company_name?: string | null
  created_at?: string | null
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
  travel_training_code_id?: Id | null
  training_code?: string | null
  description?: string | null
  company_name?: string | null
  /** Who sent it in the requester's place. */
  request_by?: string | null
  /** The travel desk took it back to have it changed: it is sent again under its own number. */
  withdraw_by_travel_desk?: Flag
  travel_legs: TravelLeg[]
  approvals: TravelApproval[]
  /** Tickets and vouchers, uploaded by the travel desk. */
  attachments?: TravelAttachment[] | null
}

export interface TravelAttachment {
  /** With its extension. */
  name: string
  url: string
}

/** What a form offers to choose from. */
export interface TravelSettings {
  travel_regions: { id: Id; display_name: string }[]
  travel_purposes: { id: Id; display_name: string }[]
  travel_training_codes: { id: Id; name: string }[]
  travel_mode_of_transports: { id: Id; display_name: string }[]
  travel_hotels: string[]
}
