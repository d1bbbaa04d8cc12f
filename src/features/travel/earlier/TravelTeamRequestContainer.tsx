import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { travelRequests } from '../requests/travelRequests'

interface Props {
  manager_details?: ManagerDetails
}

/** The trips that the user decides on, or the manager in whose place the user acts. */
export default function TravelTeamRequestContainer({ manager_details }: Props) {
  return (
    <EarlierRequestList
      hasStatusOnly
      feature={travelRequests}
      context={requestContext('travels', 'team_requests', manager_details)}
    />
  )
}
