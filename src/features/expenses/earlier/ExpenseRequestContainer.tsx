import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { expenseRequests } from '../requests/expenseRequests'

/** The claims of the user, or of the manager in whose place the user acts. */
export default function ExpenseRequestContainer({ manager_details }: { manager_details?: ManagerDetails }) {
  return (
    <EarlierRequestList feature={expenseRequests} context={requestContext('expense', 'my_requests', manager_details)} />
  )
}
