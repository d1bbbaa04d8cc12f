/*
 * Holds a range and a leg in which nothing is chosen.
 */
import type { ClaimableDateRange, TravelFormLeg } from './EnteredTravel'

export const blankRange: ClaimableDateRange = { start: '', end: '' }

/**
 * Both date lists share one `blankRange` object, so replace it rather than change it.
 */
export const blankLeg: TravelFormLeg = {
  travel_mode_of_transport_id: '',
  travel_from: '',
  travel_to: '',
  depart_date: '',
  return_date: '',
  is_official_date: false,
  official_dates: [blankRange],
  is_accomodation: false,
  accommodation_dates: [blankRange],
  travel_preference: '',
  hotel_preference: '',
}
