import { travelActionExecute } from '../../../actions/travel'
import { list } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { type ManagerDetails, managerQuery } from '../../../requests/ManagerDetails'
import { type ApprovedTravelRequest, approvedTravelRequest } from './SelectedTravelRequest'

/** The travel requests that a claim can be linked to: those of the user, or of the manager. */
export const fetchTravelRequests = (call: Call, manager?: ManagerDetails): Promise<Reply<ApprovedTravelRequest[]>> =>
  call(travelActionExecute, 'get_approvedTravelRequestList', {
    queryString: `${managerQuery(manager)}&is_expense=1`,
  }).then(as(list(approvedTravelRequest)))
