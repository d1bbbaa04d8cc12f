import ExpenseAllowanceSummary from '../requests/ExpenseAllowanceSummary'
import type { ClaimSummaryProps } from '../requests/useClaimCalls'

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseAllowanceSummary(props: ClaimSummaryProps) {
  return <ExpenseAllowanceSummary {...props} earlier="full" />
}
