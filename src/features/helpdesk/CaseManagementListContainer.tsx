import { useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { list, maybe, record, type ValueOf } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { EmptyState } from '../../ui/EmptyState'
import { HorizontalFilterList } from '../../ui/HorizontalFilterList'
import { LoadFailure } from '../../ui/LoadFailure'
import { caseStatus } from '../../ui/requestStatus'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { caseSummary, fetchCases } from './Case'
import { CaseRow } from './CaseRow'

/** What analytics calls each filter. */
const EVENTS = ['all', 'review', 'closed', 'withdrawn']

/** What the screen before has loaded shows until this one has. */
export const reads = record({ casesListData: maybe(list(caseSummary)) })

/** All cases of the user. */
export default function CaseManagementListContainer({ casesListData }: ValueOf<typeof reads>) {
  const scene = useScene()
  const { busy, call } = useCall()
  const { data, failure, reload } = useLoad(() => fetchCases(call))
  const cases = data?.cases ?? casesListData
  useRecordChanges(reload)
  /** Null stands for all. */
  const [filterValue, setFilterValue] = useState<number | null>(null)
  const filters = caseStatus()
  const wanted = filters.find(({ value }) => value === filterValue)?.label

  function onFilterPress(value: number | null) {
    firebaseLogEvent(`click_${EVENTS[value ?? 0]}_filter_helpdesk_list`)
    setFilterValue(value)
  }

  return (
    <ScreenLayout
      headerText={t('helpdesk.case')}
      busy={busy && !cases}
      onBack={() => {
        firebaseLogEvent('click_back_helpdesk_list')
        scene.close()
      }}
      firebase={{
        sceneName: 'helpdesk_cases_screen',
        className: 'HelpDeskCaseListScreen',
        logEvent: 'view_helpdesk_cases_list',
      }}
    >
      <HorizontalFilterList options={filters} selected={filterValue} onSelect={onFilterPress} />
      <FlatList
        data={cases?.filter(({ status_display }) => filterValue === null || status_display === wanted)}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CaseRow
            item={item}
            onPress={() => {
              firebaseLogEvent('click_case_details_helpdesk_list')
              open('CaseManagementDetailContainer', { caseId: item.id })
            }}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={cases ? <EmptyState /> : null}
        contentContainerStyle={styles.list}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ list: { flexGrow: 1 } })
