import { RequestList } from '../../../requests/RequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { expenseRequests } from './expenseRequests'

interface Props {
  expense_request_type: RequestListContext<'expense'>
}

/** The claims of the user, of a team, of all teams, or the withdrawn ones. */
export default function ExpenseRequestListContainer({ expense_request_type }: Props) {
  return <RequestList feature={expenseRequests} context={expense_request_type} />
}
