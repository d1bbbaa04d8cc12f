import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { allTeamContext } from '../../requests/RequestListContext'
import { t } from '../../texts/translator'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { ManagerList } from './ManagerList'

/** Where each module goes on: its home for one manager, its list for the teams of all. */
const homes = {
  leaves: 'LeaveModuleHomeContainer',
  expense: 'ExpenseModuleHomeContainer',
  travels: 'TravelModuleHomeContainer',
  workflow: 'WorkflowModuleHomeContainer',
} as const

const lists = {
  leaves: () => open('LeaveModuleRequestListContainer', { leave_request_type: allTeamContext('leaves') }),
  expense: () => open('ExpenseRequestListContainer', { expense_request_type: allTeamContext('expense') }),
  travels: () => open('TravelRequestListContainer', { travel_request_type: allTeamContext('travels') }),
  workflow: () => open('WorkflowRequestListContainer', { workflow_request_type: allTeamContext('workflow') }),
}

/** The managers for whom the user may act. */
export default function OnBehalfOfContainer({ action_type }: { action_type: keyof typeof homes }) {
  return (
    <ManagerList
      action_type={action_type}
      onChoose={(manager_details) => action_type in homes && open(homes[action_type], { manager_details })}
    >
      <BottomButtonBar
        buttons={[
          {
            text: t('on_behalf_of.view_all_team_request'),
            onPress: () => {
              firebaseLogEvent(`click_all_team_request_on_behalf_${action_type}`)
              if (action_type in lists) lists[action_type]()
            },
          },
        ]}
      />
    </ManagerList>
  )
}
