import { RequestList } from '../../../requests/RequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { travelRequests } from './travelRequests'

interface Props {
  travel_request_type: RequestListContext<'travels'>
}

/** The trips that the user, a team or all teams ask for, or the withdrawn ones. */
export default function TravelRequestListContainer({ travel_request_type }: Props) {
  return <RequestList feature={travelRequests} context={travel_request_type} />
}
