/*
 * Shows the approval steps of a trip on the shared route screen. The steps come from the request's
 * approvals, the analytics names from the list in which the trip was opened, and the employee's
 * name from the approval or the manager.
 */
import { stepOf } from '../../../requests/Approval'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { RouteScreen } from '../../../requests/RouteScreen'
import { t } from '../../../texts/translator'
import { travelEvents } from './travelEvents'
import type { TravelSummary } from './TravelSummary'

interface Props {
  summary: TravelSummary
  travel_request_type: RequestListContext<'travels'>
}

/** How far the request for a trip has come. */
export default function TravelApprovalRoutingContainer({ summary, travel_request_type }: Props) {
  // An approval takes precedence for the employee's name, with a general word if the requester is
  // blank. Without one the manager's user_name is used, if there is a manager.
  const { request, approval } = summary
  const { manager_details: manager } = travel_request_type
  const { routeScreen, routeOpened } = travelEvents(travel_request_type)
  // The first step also supplies the creation date, which stays undefined when there are no
  // approvals.
  const steps = request.approvals.map(stepOf)

  return (
    <RouteScreen
      manager={manager}
      firebase={{ sceneName: routeScreen, className: 'ApprovalRoutingMyTravelScreen', logEvent: routeOpened }}
      employee_name={approval ? approval.requester || t('common.employee') : manager?.user_name}
      added_request={t('travel.approval_routing.added_request')}
      created_at={steps[0]?.created_at}
      submittedOnBehalf={request.request_by}
      submitted_by={t('common.submitted_by')}
      steps={steps}
      outcome={{ status: request.request_status }}
    />
  )
}
