import { draftStore } from '../../../requests/draftStore'
import type { TravelType } from '../TravelType'
import type { EnteredTravel } from './EnteredTravel'

/** Holds what the form is opened with again. */
interface TravelDraft {
  travel_type: TravelType
  entered: EnteredTravel
}

export const travelDrafts = draftStore<TravelDraft>('TravelSchema')
