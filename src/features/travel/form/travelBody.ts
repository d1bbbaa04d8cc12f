import type { Id } from '../../../api/byValue'
import { type TravelType, travelTypes } from '../TravelType'
import { rangesOf } from './dateLists'
import type { EnteredTravel, TravelFormLeg } from './EnteredTravel'

/** All that the form holds of a leg. The ticks have other names, and how its card is folded stays on the device. */
interface TravelLegBody extends Omit<
  TravelFormLeg,
  'is_official_date' | 'is_accomodation' | 'isCollapsed' | 'hotel_preference'
> {
  has_official_date: boolean
  required_accommodation: boolean
  hotel_preference?: string
}

interface TravelRequestBody extends Omit<EnteredTravel, 'travel_training_code_id' | 'travel_legs'> {
  travel_type: number
  travel_training_code_id?: Id
  travel_legs: TravelLegBody[]
}

const legBody = (leg: TravelFormLeg): TravelLegBody => ({
  travel_mode_of_transport_id: leg.travel_mode_of_transport_id,
  travel_from: leg.travel_from,
  travel_to: leg.travel_to,
  depart_date: leg.depart_date,
  return_date: leg.return_date,
  has_official_date: leg.is_official_date,
  official_dates: rangesOf(leg, 'official_dates'),
  required_accommodation: leg.is_accomodation,
  accommodation_dates: rangesOf(leg, 'accommodation_dates'),
  travel_preference: leg.travel_preference,
  hotel_preference: leg.hotel_preference || undefined,
})

/** The only leg of the first form, whose own days are the official ones unless the user enters others. */
export const withOfficialDays = (leg: TravelFormLeg): TravelFormLeg =>
  leg.is_official_date
    ? { ...leg, is_official_date: rangesOf(leg, 'official_dates').length > 0 }
    : { ...leg, is_official_date: true, official_dates: [] }

/** What is sent to ask for a trip. */
export const travelBody = (type: TravelType, entered: EnteredTravel): TravelRequestBody => ({
  travel_purpose_id: entered.travel_purpose_id,
  travel_training_code_id: entered.travel_training_code_id || undefined,
  travel_region_id: entered.travel_region_id,
  travel_type: travelTypes.indexOf(type),
  travel_legs: entered.travel_legs.map(legBody),
  description: entered.description,
})
