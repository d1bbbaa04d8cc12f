/*
 * Lists the user's own leave policies and opens the balance of the one tapped. A tap first loads
 * the balance and moves to the next screen only once it is there, handing over the policies as
 * well so that the user can switch between them.
 */
import { useCall } from '../../../api/useCall'
import { useUpToDate } from '../../../api/useUpToDate'
import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { isBalanceHidden, type LeavePolicy } from '../LeavePolicy'
import { LeavePolicyList } from './LeavePolicyList'
import { fetchPolicies, useBalances } from './useBalances'

const firebase = {
  sceneName: 'my_leave_balance_screen',
  className: 'LeaveBalanceScreen',
  logEvent: 'view_my_leave_balance',
}

interface Props {
  policies: LeavePolicy[]
}

/** All balances of the user. */
export default function MyLeaveModuleBalanceContainer(props: Props) {
  // Loading the list shows as its own spinner; only opening a balance covers the screen.
  const { loadPolicies } = useBalances()
  // Without a manager, the requests are for the user's own balances.
  const { busy, loadBalance } = useBalances()
  const { call } = useCall()
  const [policies, setPolicies] = useUpToDate(props.policies, () => fetchPolicies(call))

  async function refresh() {
    // If nothing comes back, the policies held so far stay.
    const loaded = await loadPolicies()
    if (loaded) setPolicies(loaded)
  }

  async function choose(policy: LeavePolicy) {
    const balance = await loadBalance(policy)
    // Replacement policies are passed on too; the balance screen leaves them out of its choices
    // itself.
    if (balance) open('LeaveModuleBalanceContainer', { balance, policies })
  }

  return (
    <LeavePolicyList
      headerText={t('leaves.my_balance.nav_title')}
      policies={policies.filter((policy) => !policy.is_replacement_policy)}
      hideBalance={isBalanceHidden}
      onRefresh={refresh}
      onChoose={(policy) => void choose(policy)}
      busy={busy}
      firebase={firebase}
    />
  )
}
