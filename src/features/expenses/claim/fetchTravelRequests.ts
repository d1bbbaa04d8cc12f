import { travelActionExecute } from '../../../actions/travel'
import { asList } from '../../../api/replyShapes'
import type { Reply, useCall } from '../../../api/useCall'
import { type ManagerDetails, managerQuery } from '../../../requests/ManagerDetails'
import type { ApprovedTravelRequest } from './SelectedTravelRequest'

/** The travel requests that a claim can be linked to: those of the user, or of the manager. */
export const fetchTravelRequests = (
  call: ReturnType<typeof useCall>['call'],
  manager: ManagerDetails | undefined,
): Promise<Reply<ApprovedTravelRequest[]>> =>
  call(travelActionExecute, 'get_approvedTravelRequestList', {
    queryString: `${managerQuery(manager)}&is_expense=1`,
  }).then(asList<ApprovedTravelRequest>)
