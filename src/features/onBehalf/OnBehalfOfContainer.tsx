import { FlatList, StyleSheet } from 'react-native'

import { personalAssistantExecute } from '../../actions/personalAssistant'
import { asRecord } from '../../api/replyShapes'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import type { ManagerDetails } from '../../requests/ManagerDetails'
import { allTeamContext } from '../../requests/RequestListContext'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { ListRow } from '../../ui/ListRow'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'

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
} as const

/** The managers for whom the user may act. */
export default function OnBehalfOfContainer({ action_type }: { action_type: keyof typeof modules }) {
  const { busy, call } = useCall()
  const { data, failure, reload } = useLoad(() =>
    call(personalAssistantExecute, 'get_personalAssistantManagers').then(
      asRecord<{ personal_assistant_managers: ManagerDetails[] }>({ personal_assistant_managers: [] }),
    ),
  )
  const { home, openAllTeams } = modules[action_type]

  function actFor(manager_details: ManagerDetails) {
    // Every module logs this name, though it speaks of expenses.
    firebaseLogEvent('click_manager_on_behalf_of_expenses')
    firebaseLogEvent(`click_select_manager_on_behalf_${action_type}`)
    open(home, { manager_details })
  }

  return (
    <ScreenLayout
      headerText={t('on_behalf.select_people')}
      busy={busy}
      firebase={{
        sceneName: `on_behalf_of_${action_type}_screen`,
        className: `OnBehalfOf${action_type}Screen`,
        logEvent: `view_on_behalf_${action_type}_screen`,
      }}
    >
      <FlatList
        data={data?.personal_assistant_managers}
        keyExtractor={(manager) => String(manager.employment_info_id)}
        renderItem={({ item }) => (
          <ListRow
            left={<RoleTag isDelegate={item.isOOO === 1} />}
            title={item.user_name ?? ''}
            description={item.email}
            iconName="arrow-right"
            onPress={() => actFor(item)}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={data ? <EmptyState /> : null}
        contentContainerStyle={styles.content}
      />
      <BottomButtonBar
        buttons={[
          {
            text: t('on_behalf_of.view_all_team_request'),
            onPress: () => {
              firebaseLogEvent(`click_all_team_request_on_behalf_${action_type}`)
              openAllTeams()
            },
          },
        ]}
      />
    </ScreenLayout>
  )
}

const RoleTag = ({ isDelegate }: { isDelegate: boolean }) => (
  <AppText textStyle={[styles.tag, isDelegate && styles.delegate]}>
    {t(isDelegate ? 'on_behalf.out_of_office_tag' : 'on_behalf.personal_assistant_tag')}
  </AppText>
)

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  tag: {
    minWidth: 44,
    paddingVertical: 4,
    paddingHorizontal: 8,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraFontBlue,
    backgroundColor: colors.velmoraTagBlue,
  },
  delegate: { color: colors.velmoraOrange, backgroundColor: colors.velmoraTagOrange },
})
