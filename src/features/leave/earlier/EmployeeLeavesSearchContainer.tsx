import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { lazily } from '../../../ui/lazily'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import { fetchTeam } from '../balances/useBalances'

const TeamLeaveSearchBalanceContainer = lazily(() => import('../balances/TeamLeaveSearchBalanceContainer'))

/** Who reports to the user, to look at their balances. */
export default function EmployeeLeavesSearchContainer() {
  const { call } = useCall()
  return (
    <LoadedScreen headerText={t('common.team_balance')} load={() => fetchTeam(call)}>
      {(reports) => (
        <TeamLeaveSearchBalanceContainer
          reports={reports}
          onChoose={(item) => open('EmployeeLeavesContainer', { item })}
        />
      )}
    </LoadedScreen>
  )
}
