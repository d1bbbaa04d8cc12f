import { isOn } from '../../../api/byValue'
import { dateOf } from '../../../ui/calendarDates'
import type { TravelLeg, TravelRequest } from '../TravelRequest'
import { travelTypes } from '../TravelType'
import { blankRange } from './blankLeg'
import type { ClaimableDateRange, TravelFormLeg } from './EnteredTravel'
import type { TravelFormProps } from './TravelFormProps'

const day = (date: string | null | undefined) => dateOf(date ?? '')

const enteredRanges = (ranges: ClaimableDateRange[]): ClaimableDateRange[] =>
  ranges.length > 0 ? ranges.map(({ start, end }) => ({ start: day(start), end: day(end) })) : [blankRange]

const enteredLeg = (leg: TravelLeg): TravelFormLeg => ({
  travel_mode_of_transport_id: leg.travel_mode_of_transport_id ?? '',
  travel_from: leg.travel_from ?? '',
  travel_to: leg.travel_to ?? '',
  depart_date: day(leg.depart_date),
  return_date: day(leg.return_date),
  // Official dates are sent without their tick, too. They show, so that they can be changed.
  is_official_date: isOn(leg.has_official_date) || leg.official_dates.length > 0,
  official_dates: enteredRanges(leg.official_dates),
  is_accomodation: isOn(leg.required_accommodation),
  accommodation_dates: enteredRanges(leg.accommodation_dates),
  travel_preference: leg.travel_preference ?? '',
  hotel_preference: leg.hotel_preference ?? '',
})

/** What the form is opened with to send an earlier request again. */
export const resubmission = (
  request: TravelRequest,
): Pick<TravelFormProps, 'travel_type' | 'entered' | 'travelRequestId'> => ({
  travel_type: travelTypes[Number(request.travel_type)] ?? 'return',
  entered: {
    travel_region_id: request.travel_region_id ?? '',
    travel_purpose_id: request.travel_purpose_id ?? '',
    travel_training_code_id: request.travel_training_code_id ?? '',
    description: request.description ?? '',
    travel_legs: request.travel_legs.map(enteredLeg),
  },
  travelRequestId: isOn(request.withdraw_by_travel_desk) ? request.user_travel_request_id : undefined,
})
