import type { Id } from '../../api/byValue'
import { asRecord } from '../../api/replyShapes'

export interface TravelChoice {
  id: Id
  display_name: string
}

/** What the company offers to those who ask for a trip. */
export interface TravelSettings {
  travel_regions: TravelChoice[]
  travel_purposes: TravelChoice[]
  travel_training_codes: { id: Id; name: string }[]
  travel_mode_of_transports: TravelChoice[]
  /** Their names. */
  travel_hotels: string[]
}

/** `call(travelActionExecute, 'get_travelSettings').then(asTravelSettings)` */
export const asTravelSettings = asRecord<TravelSettings>({
  travel_regions: [],
  travel_purposes: [],
  travel_training_codes: [],
  travel_mode_of_transports: [],
  travel_hotels: [],
})
