import { lazily } from '../../../ui/lazily'
import type { ClaimSummaryProps } from '../requests/useClaimCalls'

const ExpenseMileageSummary = lazily(() => import('../requests/ExpenseMileageSummary'))

/** The claim, which is sent again with the earlier form. */
export default function EarlierExpenseMileageSummary(props: ClaimSummaryProps) {
  return <ExpenseMileageSummary {...props} generation="earlier" />
}
