import { open } from '../../../platform/navigation'
import { lazily } from '../../../ui/lazily'

const TeamLeaveSearchBalanceContainer = lazily(() => import('../balances/TeamLeaveSearchBalanceContainer'))

/** Who reports to the user, to look at their balances. */
export default function EmployeeLeavesSearchContainer() {
  return <TeamLeaveSearchBalanceContainer onChoose={(item) => open('EmployeeLeavesContainer', { item })} />
}
