import { userActionExecute } from '../../../actions/user'
import { asList } from '../../../api/replyShapes'
import { useCall } from '../../../api/useCall'
import { t } from '../../../texts/translator'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import TeamLeaveSearchBalanceContainer from '../balances/TeamLeaveSearchBalanceContainer'
import type { DirectReport } from '../balances/DirectReport'

/** Who reports to the user, to look at their balances. */
export default function EmployeeLeavesSearchContainer() {
  const { call } = useCall()
  return (
    <LoadedScreen
      headerText={t('common.team_balance')}
      load={() => call(userActionExecute, 'get_direct_report', { queryString: '' }).then(asList<DirectReport>)}
    >
      {(reports) => <TeamLeaveSearchBalanceContainer reports={reports} />}
    </LoadedScreen>
  )
}
