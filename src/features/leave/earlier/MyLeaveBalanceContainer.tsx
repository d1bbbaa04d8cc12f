/*
 * Lists leave policies and opens the plain balance of the one that is chosen. A policy is listed
 * only if employees may see its entitlement, its balance isn't hidden and it isn't a replacement
 * policy. The manager in the context, if there is one, decides whose balances are loaded and which
 * analytics names are used.
 */
import { open } from '../../../platform/navigation'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { LeavePolicyList } from '../balances/LeavePolicyList'
import { useBalances } from '../balances/useBalances'
import { isBalanceHidden, type LeavePolicy } from '../LeavePolicy'

interface Props {
  leave_request_type: RequestListContext<'leaves'>
}

/** The balances that the user may see, or those of the manager in whose place the user acts. */
export default function MyLeaveBalanceContainer({ leave_request_type }: Props) {
  const manager = leave_request_type.manager_details
  const { busy, loadPlainBalance } = useBalances(manager)

  async function choose(policy: LeavePolicy) {
    const balance = await loadPlainBalance(policy)
    // The manager goes along so that the next screen can name them in its banner; without a
    // balance nothing opens.
    if (balance) open('LeaveBalanceContainer', { headerText: policy.display_name, balance, manager_details: manager })
  }

  const screen = manager ? 'on_behalf_of_manager_my_leave_balance_screen' : 'my_leave_balance_screen'
  return (
    <LeavePolicyList
      headerText={t('leaves.my_balance.title')}
      shows={(policy) =>
        policy.show_entitlement_to_employee && !isBalanceHidden(policy) && !policy.is_replacement_policy
      }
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
