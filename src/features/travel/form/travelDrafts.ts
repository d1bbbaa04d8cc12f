import { id, maybe, record } from '../../../api/readers'
import { draftStore } from '../../../requests/draftStore'
import { travelType } from '../TravelType'
import { enteredTravel } from './EnteredTravel'

/** Hold what the form is opened with again. */
export const travelDrafts = draftStore(
  'TravelSchema',
  record({ travel_type: travelType, entered: enteredTravel, travelRequestId: maybe(id) }),
)
