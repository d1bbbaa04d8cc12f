import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { isBalanceHidden, type LeavePolicy } from '../LeavePolicy'
import { LeavePolicyList } from './LeavePolicyList'
import { useBalances } from './useBalances'

const firebase = {
  sceneName: 'my_leave_balance_screen',
  className: 'LeaveBalanceScreen',
  logEvent: 'view_my_leave_balance',
}

/** All balances of the user. */
export default function MyLeaveModuleBalanceContainer() {
  const { busy, loadBalance } = useBalances()

  async function choose(policy: LeavePolicy, policies: LeavePolicy[]) {
    const balance = await loadBalance(policy)
    if (balance) open('LeaveModuleBalanceContainer', { balance, policies })
  }

  return (
    <LeavePolicyList
      headerText={t('leaves.my_balance.nav_title')}
      shows={(policy) => !policy.is_replacement_policy}
      hideBalance={isBalanceHidden}
      onChoose={(policy, policies) => void choose(policy, policies)}
      busy={busy}
      firebase={firebase}
    />
  )
}
