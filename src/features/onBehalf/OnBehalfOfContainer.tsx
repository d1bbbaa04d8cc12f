import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { allTeamContext } from '../../requests/RequestListContext'
import { t } from '../../texts/translator'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { ManagerList } from './ManagerList'

/** Where each module goes on: its home for one manager, its list for the teams of all. */
const modules = {
  leaves: {
    home: 'LeaveModuleHomeContainer',
    openAllTeams: () => open('LeaveModuleRequestListContainer', { leave_request_type: allTeamContext('leaves') }),
  },
  expense: {
    home: 'ExpenseModuleHomeContainer',
    openAllTeams: () => open('ExpenseRequestListContainer', { expense_request_type: allTeamContext('expense') }),
  },
  travels: {
    home: 'TravelModuleHomeContainer',
    openAllTeams: () => open('TravelRequestListContainer', { travel_request_type: allTeamContext('travels') }),
  },
  workflow: {
    home: 'WorkflowModuleHomeContainer',
    openAllTeams: () => open('WorkflowRequestListContainer', { workflow_request_type: allTeamContext('workflow') }),
  },
} as const

/** The managers for whom the user may act. */
export default function OnBehalfOfContainer({ action_type }: { action_type: keyof typeof modules }) {
  // A link may name a module in which nobody can act for others.
  const module = action_type in modules ? modules[action_type] : undefined
  return (
    <ManagerList
      action_type={action_type}
      onChoose={(manager_details) => module && open(module.home, { manager_details })}
    >
      <BottomButtonBar
        buttons={[
          {
            text: t('on_behalf_of.view_all_team_request'),
            onPress: () => {
              firebaseLogEvent(`click_all_team_request_on_behalf_${action_type}`)
              module?.openAllTeams()
            },
          },
        ]}
      />
    </ManagerList>
  )
}
