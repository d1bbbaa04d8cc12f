import { open } from '../../platform/navigation'
import { ManagerList } from './ManagerList'

const homes = {
  leaves: 'LeaveModuleHomeContainer',
  expense: 'ExpenseModuleHomeContainer',
  travels: 'TravelActionsContainer',
} as const

/** The managers for whom the user may act, found by their names. */
export default function ManagerSearchContainer({ action_type }: { action_type: keyof typeof homes }) {
  return (
    <ManagerList
      canSearch
      action_type={action_type}
      onChoose={(manager_details) => action_type in homes && open(homes[action_type], { manager_details })}
    />
  )
}
