import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { travelRequests } from '../requests/travelRequests'

interface Props {
  travel_request_type: RequestListContext<'travels'>
}

/** The trips of the user or of a team, or those that were taken back. */
export default function EarlierTravelRequestListContainer({ travel_request_type }: Props) {
  return <EarlierRequestList feature={travelRequests} context={travel_request_type} />
}
