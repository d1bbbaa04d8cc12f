/*
 * Opens the shared travel form with a single leg, for the user or on behalf of a manager.
 */
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import type { TravelType } from '../TravelType'

const TravelForm = lazily(() => import('../form/TravelForm'))

interface Props {
  travel_type?: TravelType
  manager_details?: ManagerDetails
}

/** The first form for a trip: there, and perhaps back. */
export default function SingleLegTravelForm({ travel_type, manager_details }: Props) {
  // Anything but "return" becomes "one_way", a missing type and "multi_city" included, as several
  // legs don't fit here.
  return (
    <TravelForm
      travel_type={travel_type === 'return' ? 'return' : 'one_way'}
      travel_request_type={requestContext('travels', 'my_requests', manager_details)}
      earlier="one leg"
    />
  )
}
