import { useState } from 'react'

import { useRecordChanges } from '../../../api/recordChanges'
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

interface Props {
  policies: LeavePolicy[]
}

/** All balances of the user. */
export default function MyLeaveModuleBalanceContainer(props: Props) {
  // Loading the list shows as its own spinner; only opening a balance covers the screen.
  const { loadPolicies } = useBalances()
  const { busy, loadBalance } = useBalances()
  const [policies, setPolicies] = useState(props.policies)

  async function refresh() {
    const loaded = await loadPolicies()
    if (loaded) setPolicies(loaded)
  }
  useRecordChanges(() => void refresh())

  async function choose(policy: LeavePolicy) {
    const balance = await loadBalance(policy)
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
