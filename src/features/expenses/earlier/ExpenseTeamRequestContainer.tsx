import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { expenseRequests } from '../requests/expenseRequests'

/** The claims that the user decides on, or the manager in whose place the user acts. */
export default function ExpenseTeamRequestContainer({ manager_details }: { manager_details?: ManagerDetails }) {
  return (
    <EarlierRequestList
      hasStatusOnly={Boolean(manager_details)}
      feature={expenseRequests}
      context={requestContext('expense', 'team_requests', manager_details)}
    />
  )
}
