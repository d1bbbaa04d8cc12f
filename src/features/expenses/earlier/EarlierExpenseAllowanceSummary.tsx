import { lazily } from '../../../ui/lazily'
import type { ClaimSummaryProps } from '../requests/useClaimCalls'

const ExpenseAllowanceSummary = lazily(() => import('../requests/ExpenseAllowanceSummary'))

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseAllowanceSummary(props: ClaimSummaryProps) {
  return <ExpenseAllowanceSummary {...props} generation="earlier" />
}
