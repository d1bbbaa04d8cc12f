import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { lazily } from '../../../ui/lazily'

const ExpenseModuleHomeContainer = lazily(() => import('../ExpenseModuleHomeContainer'))

/** The earlier menu of claims, for the user or for the manager in whose place the user acts. */
export default function ExpenseActionsContainer({ manager_details }: { manager_details?: ManagerDetails }) {
  return <ExpenseModuleHomeContainer manager_details={manager_details} isEarlier />
}
