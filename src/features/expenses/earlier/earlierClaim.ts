import { requestContext } from '../../../requests/RequestListContext'
import type { ClaimForm, ClaimFormProps } from '../claim/ClaimForm'
import type { EnteredBefore } from '../claim/enteredBefore'
import { expensePolicy } from '../ExpensePolicy'
import type { Generation } from '../generations'
import { expenseClaim } from '../requests/ExpenseClaim'

/** What an earlier form is opened with: by the application as its successor is, or by a link as it always was. */
export interface EarlierClaimProps<Form extends ClaimForm> extends Partial<ClaimFormProps<Form>> {
  /** The policy as the server has it; or a claim that is sent again, which `policy_detail` then belongs to. */
  expense_detail?: unknown
  policy_detail?: unknown
}

/** The same as its successor takes it. */
export function earlierClaim<Form extends ClaimForm>(
  { expense_detail, policy_detail, ...props }: EarlierClaimProps<Form>,
  enteredBefore: EnteredBefore<Form>,
  generation: Generation = 'earlier',
): ClaimFormProps<Form> {
  const policy = {
    ...(props.expense_policy_detail ?? expensePolicy(policy_detail ?? expense_detail)),
    generation,
  }
  return {
    ...props,
    expense_policy_detail: policy,
    expense_request_type: props.expense_request_type ?? requestContext('expense', 'my_requests'),
    user_data: policy_detail
      ? enteredBefore(expenseClaim(expense_detail), policy, props.travelRequests)
      : props.user_data,
  }
}
