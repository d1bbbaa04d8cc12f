import { userActionExecute } from '../../../actions/user'
import { asList } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import type { DirectReport } from '../balances/DirectReport'
import { lazily } from '../../../ui/lazily'

const TeamLeaveSearchBalanceContainer = lazily(() => import('../balances/TeamLeaveSearchBalanceContainer'))

/** Who reports to the user, to look at their balances. */
export default function EmployeeLeavesSearchContainer() {
  const { call } = useCall()
  return (
    <LoadedScreen
      headerText={t('common.team_balance')}
      load={() => call(userActionExecute, 'get_direct_report', { queryString: '' }).then(asList<DirectReport>)}
    >
      {(reports) => (
        <TeamLeaveSearchBalanceContainer
          reports={reports}
          onChoose={(item) => open('EmployeeLeavesContainer', { item })}
        />
      )}
    </LoadedScreen>
  )
}
