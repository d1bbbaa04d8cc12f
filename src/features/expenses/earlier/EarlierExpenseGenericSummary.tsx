import { lazily } from '../../../ui/lazily'
import type { ClaimSummaryProps } from '../requests/useClaimCalls'

const ExpenseGenericSummary = lazily(() => import('../requests/ExpenseGenericSummary'))

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseGenericSummary(props: ClaimSummaryProps) {
  return <ExpenseGenericSummary {...props} generation="earlier" />
}
