import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { firstExpenseRequests } from './firstExpenseRequests'

/** The claims of the user, or of the manager in whose place the user acts. */
export default function ExpenseRequestContainer({ manager_details }: { manager_details?: ManagerDetails }) {
  return (
    <EarlierRequestList
      feature={firstExpenseRequests}
      context={requestContext('expense', 'my_requests', manager_details)}
    />
  )
}
