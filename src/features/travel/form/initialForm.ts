/*
 * Builds the form's first state from the entries of an earlier request, or from blank ones. Each
 * chosen identifier is looked up in the current settings and blanked if it isn't there, and the
 * other entries are copied.
 */
import { type Id, isSame } from '../../../api/byValue'
import { NO_TRAINING, type TravelSettings } from '../TravelSettings'
import type { TravelType } from '../TravelType'
import { type EnteredTravel, enteredTravel } from './EnteredTravel'

/**
 * Gives back the identifier as the settings write it, not as it was entered: 2 becomes '2' if that
 * is what is offered.
 */
const stillOffered = (choices: { id: Id }[], chosen: Id): Id => choices.find(({ id }) => isSame(id, chosen))?.id ?? ''

/** What the form opens with. What was entered before comes back, except what can't be chosen any more. */
export function initialForm(type: TravelType, settings: TravelSettings, entered = enteredTravel({})): EnteredTravel {
  // The lists must have loaded before, as an empty one blanks every choice made from it.
  const { travel_regions, travel_purposes, travel_training_codes, travel_mode_of_transports, travel_hotels } = settings
  return {
    travel_region_id: stillOffered(travel_regions, entered.travel_region_id),
    travel_purpose_id: stillOffered(travel_purposes, entered.travel_purpose_id),
    travel_training_code_id: stillOffered([NO_TRAINING, ...travel_training_codes], entered.travel_training_code_id),
    description: entered.description,
    travel_legs: entered.travel_legs.map((leg) => ({
      ...leg,
      travel_mode_of_transport_id: stillOffered(travel_mode_of_transports, leg.travel_mode_of_transport_id),
      hotel_preference: travel_hotels.includes(leg.hotel_preference) ? leg.hotel_preference : '',
      return_date: type === 'one_way' ? '' : leg.return_date,
    })),
  }
}
