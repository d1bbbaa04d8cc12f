/*
 * Shows the kinds of special leave in one of two modes. With getUserBalance set, choosing a kind
 * loads its plain balance and opens LeaveBalanceContainer; otherwise onChoose stays undefined and
 * SpecialLeaveContainer does what it does by itself. Both modes share one request context, whose
 * manager_details also decide whose balances are loaded.
 */
import { record } from '../../../api/readers'
import { open } from '../../../platform/navigation'
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import type { LeaveApplication } from '../apply/LeaveApplication'
import { useBalances } from '../balances/useBalances'
import { type LeavePolicy, leavePolicy } from '../LeavePolicy'

const SpecialLeaveContainer = lazily(() => import('../apply/SpecialLeaveContainer'))

export const reads = record({ selected_leave_type: leavePolicy })

interface Props extends Partial<LeaveApplication> {
  selected_leave_type: LeavePolicy
  /** The kinds show their balances instead of beginning an application. */
  getUserBalance?: boolean
}

/** The kinds of special leave, to ask for one or to look at its balance. */
export default function EarlierSpecialLeaveContainer({ getUserBalance, ...props }: Props) {
  // The default stands before the props, so a context that the caller passes, perhaps with a
  // manager, replaces it.
  const application = { leave_request_type: requestContext('leaves', 'my_requests'), ...props }
  const { manager_details } = application.leave_request_type
  const { busy, loadPlainBalance } = useBalances(manager_details)

  async function openBalance(policy: LeavePolicy) {
    const balance = await loadPlainBalance(policy)
    if (balance) open('LeaveBalanceContainer', { headerText: policy.display_name, balance, manager_details })
  }

  return (
    <SpecialLeaveContainer
      {...application}
      busy={busy}
      onChoose={getUserBalance ? (policy) => void openBalance(policy) : undefined}
    />
  )
}
