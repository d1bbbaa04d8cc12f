import { day, flag, id, list, number, type Read, record, text, type ValueOf } from '../../api/readers'
import { type Approval, approval } from '../../requests/Approval'
import { claimableDateRange } from './form/EnteredTravel'
import { travelType } from './TravelType'

/** One way of a trip, and back where its type has that. */
const travelLeg = record({
  travel_mode_of_transport_id: id,
  mode_of_transport: text,
  travel_from: text,
  travel_to: text,
  depart_date: day,
  return_date: day,
  has_official_date: flag,
  official_dates: list(claimableDateRange),
  required_accommodation: flag,
  accommodation_dates: list(claimableDateRange),
  travel_preference: text,
  hotel_preference: text,
})
export type TravelLeg = ValueOf<typeof travelLeg>

/** What the lists say of a trip, too. */
export const listedTrip = {
  request_code: text,
  travel_type: travelType,
  travel_type_string: text,
  request_status: number,
  /** The travel desk took it back to have it changed. */
  withdraw_by_travel_desk: flag,
}

/** Of a trip the approver's remarks have another name. */
const tripApproval: Read<Approval> = (value) => approval({ ...Object(value), remarks: Object(value).approval_remarks })

/** A trip that somebody has asked for, in full. */
export const travelRequest = record({
  ...listedTrip,
  user_travel_request_id: id,
  travel_region_id: id,
  region: text,
  travel_purpose_id: id,
  purpose: text,
  /** "-" where the requester says that there is none. */
  travel_training_code_id: id,
  training_code: text,
  description: text,
  company_name: text,
  /** Who sent it in the requester's place. */
  request_by: text,
  travel_legs: list(travelLeg),
  approvals: list(tripApproval),
})
export type TravelRequest = ValueOf<typeof travelRequest>
