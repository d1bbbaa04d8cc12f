import type { ClaimSummaryProps } from '../requests/useClaimCalls'
import { lazily } from '../../../ui/lazily'

const ExpenseAllowanceSummary = lazily(() => import('../requests/ExpenseAllowanceSummary'))

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseAllowanceSummary(props: ClaimSummaryProps) {
  return <ExpenseAllowanceSummary {...props} earlier="full" />
}
