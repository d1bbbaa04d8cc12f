import { leaveActionExecute } from '../../../actions/leave'
import { asRecord } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import type { DirectReport } from '../balances/DirectReport'
import type { ReportBalances } from '../balances/useBalances'
import { balancesQuery } from '../LeavePolicy'
import { lazily } from '../../../ui/lazily'

const TeamLeaveBalanceContainer = lazily(() => import('../balances/TeamLeaveBalanceContainer'))

/** The balances of somebody who reports to the user. */
export default function EmployeeLeavesContainer({ item: { user } }: { item: DirectReport }) {
  const { call } = useCall()
  return (
    <LoadedScreen
      headerText={user.name}
      load={() =>
        call(leaveActionExecute, 'get_direct_report_leave_policies', {
          id: encodeURIComponent(user.id),
          queryString: balancesQuery(),
        }).then(asRecord<ReportBalances>({ balances: [] }))
      }
    >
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
