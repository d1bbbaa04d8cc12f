/*
 * Loads the managers for whom the user may act and shows them as tappable rows, leaving the next
 * scene to the caller. The reply is checked against `managerReply`, filtered by the header search
 * and handed to `LoadedList`. A tap runs through `actFor`, which logs the choice before passing
 * the whole manager record to `onChoose`. `action_type` serves only to build analytics names here,
 * so it has no influence on which managers are fetched.
 */
import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'

import { personalAssistantExecute } from '../../actions/personalAssistant'
import { list, record } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { type ManagerDetails, managerDetails } from '../../requests/ManagerDetails'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { ListRow } from '../../ui/ListRow'
import { LoadedList } from '../../ui/LoadedList'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { useHeaderSearch } from '../../ui/useHeaderSearch'

interface Props {
  /** The module in which the user will act for the one they choose. */
  action_type: string
  /**
   * Runs after the tap is logged, so a caller that ignores an unknown module still leaves the
   * analytics events behind.
   */
  onChoose: (manager: ManagerDetails) => void
  /** The names can be searched. */
  canSearch?: boolean
  /** Stands below the list. */
  children?: ReactNode
}

const managerReply = record({ personal_assistant_managers: list(managerDetails) })

/** The managers for whom the user may act. */
export function ManagerList({ action_type, onChoose, canSearch, children }: Props) {
  // Called without regard to `canSearch`, since hooks must run in the same order on every render;
  // the flag only decides whether the layout receives the search.
  const search = useHeaderSearch()
  const { call } = useCall()
  const managers = useLoad(() => call(personalAssistantExecute, 'get_personalAssistantManagers').then(as(managerReply)))
  useRecordChanges(managers.reload)

  // Logs two events and then hands over. For `leaves` the second one is
  // `click_select_manager_on_behalf_leaves`, so renaming a module key also renames its event.
  function actFor(manager_details: ManagerDetails) {
    // Every module logs this name, though it speaks of expenses.
    firebaseLogEvent('click_manager_on_behalf_of_expenses')
    firebaseLogEvent(`click_select_manager_on_behalf_${action_type}`)
    onChoose(manager_details)
  }

  return (
    <ScreenLayout
      headerText={t('on_behalf.select_people')}
      search={canSearch ? search : undefined}
      firebase={{
        sceneName: `on_behalf_of_${action_type}_screen`,
        className: `OnBehalfOf${action_type}Screen`,
        logEvent: `view_on_behalf_${action_type}_screen`,
      }}
    >
      <LoadedList
        load={managers}
        items={managers.data?.personal_assistant_managers.filter(({ user_name }) => search.finds(user_name))}
        keyOf={({ employment_info_id }) => String(employment_info_id)}
        renderItem={(manager) => (
          <ListRow
            left={<RoleTag isDelegate={manager.isOOO} />}
            title={manager.user_name}
            description={manager.email}
            iconName="arrow-right"
            onPress={() => actFor(manager)}
          />
        )}
      />
      {children}
    </ScreenLayout>
  )
}

/**
 * A manager with `isOOO` set gets the out-of-office wording in orange; the rest get the assistant
 * wording in blue. `styles.delegate` stands last in the array because later styles override
 * earlier ones.
 */
const RoleTag = ({ isDelegate }: { isDelegate: boolean }) => (
  <AppText textStyle={[styles.tag, isDelegate && styles.delegate]}>
    {t(isDelegate ? 'on_behalf.out_of_office_tag' : 'on_behalf.personal_assistant_tag')}
  </AppText>
)

const styles = StyleSheet.create({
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
