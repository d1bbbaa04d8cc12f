import { stepOf } from '../../../requests/Approval'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { RouteScreen } from '../../../requests/RouteScreen'
import { t } from '../../../texts/translator'
import type { TravelRequest } from '../TravelRequest'
import { travelEvents } from './travelEvents'

interface Props {
  request: TravelRequest
  /** Who wants to travel, where that is neither the user nor the manager for whom the user acts. */
  requester?: string
  travel_request_type: RequestListContext<'travels'>
}

/** How far the request for a trip has come. */
export default function TravelApprovalRoutingContainer({ request, requester, travel_request_type }: Props) {
  const { manager_details: manager } = travel_request_type
  const { routeScreen, routeOpened } = travelEvents(travel_request_type)
  const steps = request.approvals.map(stepOf)

  return (
    <RouteScreen
      manager={manager}
      firebase={{ sceneName: routeScreen, className: 'ApprovalRoutingMyTravelScreen', logEvent: routeOpened }}
      employee_name={requester ?? manager?.user_name}
      added_request={t('travel.approval_routing.added_request')}
      created_at={steps[0]?.created_at}
      submittedOnBehalf={request.request_by}
      submitted_by={t('common.submitted_by')}
      steps={steps}
      outcome={{ status: request.request_status }}
    />
  )
}
