import { open } from '../../../platform/navigation'
import type { LeaveApplication } from '../apply/LeaveApplication'
import SpecialLeaveContainer from '../apply/SpecialLeaveContainer'
import { useBalances } from '../balances/useBalances'
import type { LeavePolicy } from '../LeavePolicy'

interface Props extends LeaveApplication {
  /** The kinds show their balances instead of beginning an application. */
  getUserBalance?: boolean
}

/** The kinds of special leave, to ask for one or to look at its balance. */
export default function EarlierSpecialLeaveContainer({ getUserBalance, ...application }: Props) {
  const { busy, loadBalance } = useBalances(application.leave_request_type.manager_details)

  async function openBalance(policy: LeavePolicy) {
    const balance = await loadBalance(policy)
    if (balance) open('LeaveBalanceContainer', { headerText: policy.display_name, balance })
  }

  return (
    <SpecialLeaveContainer
      {...application}
      busy={busy}
      onChoose={getUserBalance ? (policy) => void openBalance(policy) : undefined}
    />
  )
}
