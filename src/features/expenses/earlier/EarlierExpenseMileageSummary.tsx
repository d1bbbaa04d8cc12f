import ExpenseMileageSummary from '../requests/ExpenseMileageSummary'
import type { ClaimSummaryProps } from '../requests/useClaimCalls'

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseMileageSummary(props: ClaimSummaryProps) {
  return <ExpenseMileageSummary {...props} earlier="full" />
}
