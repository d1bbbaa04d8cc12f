import { FlatList, StyleSheet } from 'react-native'

import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useScene } from '../../../platform/navigation'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { EmptyState } from '../../../ui/EmptyState'
import { ListRow } from '../../../ui/ListRow'
import { LoadFailure } from '../../../ui/LoadFailure'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { fetchTravelRequests } from './fetchTravelRequests'
import { type ApprovedTravelRequest, type SelectedTravelRequest, selectTravelRequest } from './SelectedTravelRequest'

interface Props {
  /** In whose place the user claims. */
  manager?: ManagerDetails
  onPick: (request: SelectedTravelRequest) => void
}

/** The approved travel requests, one of which a claim is linked to. */
export default function TravelRequestSelectionScene({ manager, onPick }: Props) {
  const { close } = useScene()
  const { busy, call } = useCall()
  const { data, failure, reload } = useLoad(() => fetchTravelRequests(call, manager))
  useRecordChanges(reload)

  function choose(request: ApprovedTravelRequest) {
    onPick(selectTravelRequest(request))
    close()
  }

  return (
    <ScreenLayout headerText={t('expense.expense_form_labels.select_request')} busy={busy && !data}>
      <FlatList
        data={data}
        keyExtractor={({ user_travel_request_id }) => String(user_travel_request_id)}
        renderItem={({ item }) => (
          <ListRow
            title={[item.request_code, item.travel_type_string].filter(Boolean).join(' ')}
            description={`${item.travel_location}\n${writeDate(item.start)} - ${writeDate(item.end)}`}
            onPress={() => choose(item)}
          />
        )}
        ListHeaderComponent={failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
        ListEmptyComponent={data ? <EmptyState /> : null}
        contentContainerStyle={styles.content}
      />
    </ScreenLayout>
  )
}

const writeDate = (date: string) => writeInWords(date, 'DD MMM YYYY')

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
