/*
 * Lists the company's checklists in two sections, first the open ones, unfolded, then the
 * completed ones, folded. Both are cut from one load by is_completed, so a checklist stands in
 * exactly one of them. A press opens its items by id alone, and that screen loads the checklists
 * for itself. Reload is registered for changes of records, which is how the counts here catch up
 * after something was done there.
 */
import { ScrollView, StyleSheet, View } from 'react-native'

import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { colors } from '../../ui/colors'
import { EmptyState } from '../../ui/EmptyState'
import { ListSection } from '../../ui/ListSection'
import { LoadFailure } from '../../ui/LoadFailure'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { ChecklistRow } from './ChecklistRow'
import { fetchChecklists } from './CompanyChecklist'

/** What the company wants its people to get done. */
export default function ChecklistsContainer() {
  const { call } = useCall()
  const { data: checklists, isAwaited, failure, reload } = useLoad(() => fetchChecklists(call))
  useRecordChanges(reload)

  // A section without checklists is left out together with its heading: with three open and none
  // completed, only the active one appears. Before the first load both are left out, and the order
  // within a section is the server's.
  function section(isCompleted: boolean) {
    const shown = checklists?.filter(({ is_completed }) => is_completed === isCompleted) ?? []
    if (shown.length === 0) return null
    const color = isCompleted ? colors.velmoraTickGreen : colors.velmoraFontBlue
    return (
      <ListSection
        title={t(isCompleted ? 'common.completed' : 'common.active')}
        left={<View style={[styles.dot, { backgroundColor: color }]} />}
        startsOpen={!isCompleted}
      >
        {shown.map(({ id, name, incomplete_count }) => (
          <ChecklistRow
            key={id}
            heading={name}
            is_completed={isCompleted}
            incomplete_count={incomplete_count}
            onPress={() => open('ChecklistItemsContainer', { id })}
          />
        ))}
      </ListSection>
    )
  }

  // The screen counts as busy only until there is a list; a later reload leaves the rows usable.
  // The empty state asks for a length of 0, so it doesn't appear while the list is undefined.
  return (
    <ScreenLayout
      headerText={t('checklist.checklist_title')}
      busy={isAwaited && !checklists}
      backEvent="click_back_checklist_screen"
      firebase={{ sceneName: 'checklist_screen', className: 'ChecklistScreen', logEvent: 'view_checklist_screen' }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        {section(false)}
        {section(true)}
        {checklists?.length === 0 ? <EmptyState /> : null}
      </ScrollView>
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  dot: { width: 10, height: 10, borderRadius: 5 },
})
