import { requestContext } from '../../../requests/RequestListContext'
import TravelRequestListContainer from '../requests/TravelRequestListContainer'

/** The user's own trips. */
export default function MyTravelRequestContainer() {
  return <TravelRequestListContainer travel_request_type={requestContext('travels', 'my_requests')} />
}
