import { requestContext } from '../../../requests/RequestListContext'
import type { ClaimForm, ClaimFormProps } from '../claim/ClaimForm'
import { type ExpensePolicy, expensePolicy } from '../ExpensePolicy'
import { type ExpenseClaim, expenseClaim } from '../requests/ExpenseClaim'

/** What an earlier form is opened with: by the application as its successor is, or by a link as it always was. */
export interface EarlierClaimProps<Form extends ClaimForm> extends Partial<ClaimFormProps<Form>> {
  /** The policy as the server has it; or a claim that is sent again, which `policy_detail` then belongs to. */
  expense_detail?: unknown
  policy_detail?: unknown
}

/** The same as its successor takes it. */
export function earlierClaim<Form extends ClaimForm>(
  { expense_detail, policy_detail, ...props }: EarlierClaimProps<Form>,
  enteredBefore: (claim: ExpenseClaim) => Partial<Form>,
  earlier: ExpensePolicy['earlier'] = 'full',
): ClaimFormProps<Form> {
  return {
    ...props,
    expense_policy_detail: {
      ...(props.expense_policy_detail ?? expensePolicy(policy_detail ?? expense_detail)),
      earlier,
    },
    expense_request_type: props.expense_request_type ?? requestContext('expense', 'my_requests'),
    user_data: policy_detail ? enteredBefore(expenseClaim(expense_detail)) : props.user_data,
  }
}
