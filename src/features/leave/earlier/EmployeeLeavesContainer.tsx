import { record } from '../../../api/readers'
import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import { lazily } from '../../../ui/lazily'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import { type DirectReport, directReport, type ReportBalances } from '../balances/DirectReport'
import { fetchReport, useBalances } from '../balances/useBalances'
import type { LeavePolicy } from '../LeavePolicy'

const TeamLeaveBalanceContainer = lazily(() => import('../balances/TeamLeaveBalanceContainer'))

export const reads = record({ item: directReport })

/** The balances of somebody who reports to the user. */
export default function EmployeeLeavesContainer({ item: { user } }: { item: DirectReport }) {
  const { call } = useCall()
  const { busy, loadPlainBalance } = useBalances()

  async function choose(policy: LeavePolicy, report: ReportBalances) {
    const balance = await loadPlainBalance(policy, report)
    if (balance) open('LeaveBalanceContainer', { headerText: balance.display_name, balance })
  }

  return (
    <LoadedScreen headerText={user.name} load={() => fetchReport(call, user.id)}>
      {(report) => (
        <TeamLeaveBalanceContainer
          report={report}
          userId={user.id}
          onChoose={(policy) => void choose(policy, report)}
          busy={busy}
        />
      )}
    </LoadedScreen>
  )
}
