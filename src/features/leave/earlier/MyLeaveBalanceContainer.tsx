import { useState } from 'react'

import { useCall } from '../../../api/useCall'
import { open } from '../../../platform/navigation'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { LoadedScreen } from '../../../ui/LoadedScreen'
import { LeavePolicyList } from '../balances/LeavePolicyList'
import { fetchPolicies, useBalances } from '../balances/useBalances'
import { isBalanceHidden, type LeavePolicy } from '../LeavePolicy'

interface Props {
  leave_request_type: RequestListContext<'leaves'>
}

/** The balances that the user may see, or those of the manager in whose place the user acts. */
export default function MyLeaveBalanceContainer({ leave_request_type }: Props) {
  const { call } = useCall()
  return (
    <LoadedScreen
      headerText={t('leaves.my_balance.title')}
      load={() => fetchPolicies(call, leave_request_type.manager_details)}
    >
      {(policies) => <Balances first={policies} leave_request_type={leave_request_type} />}
    </LoadedScreen>
  )
}

function Balances({ first, leave_request_type }: Props & { first: LeavePolicy[] }) {
  const manager = leave_request_type.manager_details
  const { loadPolicies } = useBalances(manager)
  const { busy, loadPlainBalance } = useBalances(manager)
  const [policies, setPolicies] = useState(first)

  async function refresh() {
    const loaded = await loadPolicies()
    if (loaded) setPolicies(loaded)
  }

  async function choose(policy: LeavePolicy) {
    const balance = await loadPlainBalance(policy)
    if (balance) open('LeaveBalanceContainer', { headerText: policy.display_name, balance, manager_details: manager })
  }

  const screen = manager ? 'on_behalf_of_manager_my_leave_balance_screen' : 'my_leave_balance_screen'
  return (
    <LeavePolicyList
      headerText={t('leaves.my_balance.title')}
      policies={policies.filter(
        (policy) => policy.show_entitlement_to_employee && !isBalanceHidden(policy) && !policy.is_replacement_policy,
      )}
      onRefresh={refresh}
      onChoose={(policy) => void choose(policy)}
      manager={manager}
      busy={busy}
      firebase={{
        sceneName: screen,
        className: 'LeaveBalanceScreen',
        logEvent: `view_my_leave_balance${manager ? '_on_behalf_of' : ''}`,
      }}
    />
  )
}
