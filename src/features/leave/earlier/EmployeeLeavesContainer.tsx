import { record } from '../../../api/readers'
import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import { lazily } from '../../../ui/lazily'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import { type DirectReport, directReport } from '../balances/DirectReport'
import { fetchReport } from '../balances/useBalances'

const TeamLeaveBalanceContainer = lazily(() => import('../balances/TeamLeaveBalanceContainer'))

export const reads = record({ item: directReport })

/** The balances of somebody who reports to the user. */
export default function EmployeeLeavesContainer({ item: { user } }: { item: DirectReport }) {
  const { call } = useCall()
  return (
    <LoadedScreen headerText={user.name} load={() => fetchReport(call, user.id)}>
      {(report) => (
        <TeamLeaveBalanceContainer
          report={report}
          userId={user.id}
          onLoaded={(balance) => open('LeaveBalanceContainer', { headerText: balance.display_name, balance })}
        />
      )}
    </LoadedScreen>
  )
}
