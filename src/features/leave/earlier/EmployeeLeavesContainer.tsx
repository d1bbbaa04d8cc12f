/*
 * Shows the balances of one direct report and, on a choice, loads the plain balance of that policy
 * and opens LeaveBalanceContainer with it.
 */
import { record } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { lazily } from '../../../ui/lazily'
import { type DirectReport, directReport, type ReportBalances } from '../balances/DirectReport'
import { useBalances } from '../balances/useBalances'
import type { LeavePolicy } from '../LeavePolicy'

const TeamLeaveBalanceContainer = lazily(() => import('../balances/TeamLeaveBalanceContainer'))

export const reads = record({ item: directReport })

/** The balances of somebody who reports to the user. */
export default function EmployeeLeavesContainer({ item }: { item: DirectReport }) {
  // No manager is given here; whose balance is meant goes with each load, as the report in choose.
  const { busy, loadPlainBalance } = useBalances()

  async function choose(policy: LeavePolicy, report: ReportBalances) {
    const balance = await loadPlainBalance(policy, report)
    // Without a balance the user stays on this screen.
    if (balance) open('LeaveBalanceContainer', { headerText: balance.display_name, balance })
  }

  return (
    <TeamLeaveBalanceContainer item={item} onChoose={(policy, report) => void choose(policy, report)} busy={busy} />
  )
}
