/*
 * Shows the shared list of travel requests, fixed to the user's own by a context without a
 * manager.
 */
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'

const TravelRequestListContainer = lazily(() => import('../requests/TravelRequestListContainer'))

/** The user's own trips. */
export default function MyTravelRequestContainer() {
  return <TravelRequestListContainer travel_request_type={requestContext('travels', 'my_requests')} />
}
