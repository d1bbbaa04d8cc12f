import type { TravelLeg, TravelRequest } from '../TravelRequest'
import { type TravelFormLeg, travelFormLeg } from './EnteredTravel'
import type { TravelFormProps } from './TravelFormProps'

const enteredLeg = ({ has_official_date, required_accommodation, ...leg }: TravelLeg): TravelFormLeg =>
  travelFormLeg({
    ...leg,
    // An earlier release sent official dates without their tick, too. They show, so that the user decides.
    is_official_date: has_official_date || leg.official_dates.length > 0,
    is_accomodation: required_accommodation,
    isCollapsed: false,
  } satisfies TravelFormLeg)

/** What the form is opened with to send an earlier request again. */
export const resubmission = (
  request: TravelRequest,
): Pick<TravelFormProps, 'travel_type' | 'entered' | 'travelRequestId'> => ({
  travel_type: request.travel_type,
  entered: { ...request, travel_legs: request.travel_legs.map(enteredLeg) },
  travelRequestId: request.withdraw_by_travel_desk ? request.user_travel_request_id : undefined,
})
