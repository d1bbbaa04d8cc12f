import ExpenseGenericSummary from '../requests/ExpenseGenericSummary'
import type { ClaimSummaryProps } from '../requests/useClaimCalls'

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseGenericSummary(props: ClaimSummaryProps) {
  return <ExpenseGenericSummary {...props} earlier="full" />
}
