import { open } from '../../platform/navigation'
import { ManagerList } from './ManagerList'

const menus = {
  leaves: 'LeavesActionsContainer',
  expense: 'ExpenseActionsContainer',
  travels: 'TravelActionsContainer',
} as const

/** The managers for whom the user may act, each with the earlier menu of a module. */
export default function EarlierManagerListContainer({ action_type }: { action_type: keyof typeof menus }) {
  return (
    <ManagerList
      action_type={action_type}
      onChoose={(manager_details) => action_type in menus && open(menus[action_type], { manager_details })}
    />
  )
}
