/*
 * Lists the user's cases and filters them by state on the device, without asking the server again.
 * The first load takes the cases that the screen before handed over, if there are some; later
 * loads fetch them. The chosen filter is kept as a number, and its label is what a case's state is
 * compared with.
 */
import { useRef, useState } from 'react'

import { list, maybe, record, type ValueOf } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { atHand } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { HorizontalFilterList } from '../../ui/HorizontalFilterList'
import { LoadedList } from '../../ui/LoadedList'
import { caseStatus } from '../../ui/requestStatus'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { caseSummary, fetchCases } from './Case'
import { CaseRow } from './CaseRow'

/** What analytics calls each filter. */
const EVENTS = ['all', 'review', 'closed', 'withdrawn']

/** What the screen before has just loaded. */
export const reads = record({ casesListData: maybe(list(caseSummary)) })

/** All cases of the user. */
export default function CaseManagementListContainer({ casesListData }: ValueOf<typeof reads>) {
  const { call } = useCall()
  /** Null stands for all. */
  const [filterValue, setFilterValue] = useState<number | null>(null)
  const filters = caseStatus()
  const wanted = filters.find(({ value }) => value === filterValue)?.label
  // A ref, so that using up the cases draws nothing anew. It is emptied at the first load,
  // otherwise each reload would bring back the same old cases. An empty list counts as handed over
  // too.
  const given = useRef(casesListData)
  const cases = useLoad(async () => {
    const loaded = given.current
    given.current = undefined
    return loaded ? atHand(loaded) : fetchCases(call)
  })
  useRecordChanges(cases.reload)

  // The value serves as an index into `EVENTS`: null gives `all`, and 2 gives
  // `click_closed_filter_helpdesk_list`.
  function onFilterPress(value: number | null) {
    firebaseLogEvent(`click_${EVENTS[value ?? 0]}_filter_helpdesk_list`)
    setFilterValue(value)
  }

  // Until something is loaded `items` is undefined, not an empty list, so the two can be told
  // apart.
  return (
    <ScreenLayout
      headerText={t('helpdesk.case')}
      backEvent="click_back_helpdesk_list"
      firebase={{
        sceneName: 'helpdesk_cases_screen',
        className: 'HelpDeskCaseListScreen',
        logEvent: 'view_helpdesk_cases_list',
      }}
    >
      <HorizontalFilterList options={filters} selected={filterValue} onSelect={onFilterPress} />
      <LoadedList
        load={cases}
        items={cases.data?.filter(({ status_display }) => filterValue === null || status_display === wanted)}
        keyOf={({ id }) => String(id)}
        renderItem={(item) => (
          <CaseRow
            item={item}
            onPress={() => {
              firebaseLogEvent('click_case_details_helpdesk_list')
              open('CaseManagementDetailContainer', { caseId: item.id })
            }}
          />
        )}
      />
    </ScreenLayout>
  )
}
