import { EarlierRequestList } from '../../../requests/EarlierRequestList'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { expenseRequests } from '../requests/expenseRequests'

interface Props {
  expense_request_type: RequestListContext<'expense'>
}

/** The claims of the user or of a team, or those that were taken back. */
export default function EarlierExpenseRequestListContainer({ expense_request_type }: Props) {
  return <EarlierRequestList feature={expenseRequests} context={expense_request_type} />
}
