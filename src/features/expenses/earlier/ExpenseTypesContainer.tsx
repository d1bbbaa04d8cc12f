import { requestContext, type RequestListContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'

const ExpensePolicyListContainer = lazily(() => import('../claim/ExpensePolicyListContainer'))

interface Props {
  /** Without it the user claims for themselves. */
  expense_request_type?: RequestListContext<'expense'>
}

/** Where a claim begins on the earlier menu. */
export default function ExpenseTypesContainer({
  expense_request_type = requestContext('expense', 'my_requests'),
}: Props) {
  return <ExpensePolicyListContainer expense_request_type={expense_request_type} generation="earlier" />
}
