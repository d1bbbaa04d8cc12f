import { FlatList, StyleSheet } from 'react-native'

import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useScene } from '../../../platform/navigation'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { convertApiDateTime } from '../../../ui/convertApiDateTime'
import { EmptyState } from '../../../ui/EmptyState'
import { ListRow } from '../../../ui/ListRow'
import { LoadFailure } from '../../../ui/LoadFailure'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { fetchTravelRequests } from './fetchTravelRequests'
import { type ApprovedTravelRequest, type SelectedTravelRequest, selectTravelRequest } from './SelectedTravelRequest'

interface Props {
  /** Those of the person who claims. Without them they are loaded here. */
  travelRequests?: ApprovedTravelRequest[]
  manager?: ManagerDetails
  onPick: (request: SelectedTravelRequest) => void
}

/** The approved travel requests, one of which a claim is linked to. */
export default function TravelRequestSelectionScene({ travelRequests, manager, onPick }: Props) {
  if (!travelRequests) return <LoadedRequests manager={manager} onPick={onPick} />
  return (
    <ScreenLayout headerText={t('expense.expense_form_labels.select_request')}>
      <Requests travelRequests={travelRequests} onPick={onPick} />
    </ScreenLayout>
  )
}

function LoadedRequests({ manager, onPick }: Omit<Props, 'travelRequests'>) {
  const { busy, call } = useCall()
  const { data, failure, reload } = useLoad(() => fetchTravelRequests(call, manager))
  return (
    <ScreenLayout headerText={t('expense.expense_form_labels.select_request')} busy={busy}>
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {data ? <Requests travelRequests={data} onPick={onPick} /> : null}
    </ScreenLayout>
  )
}

const writeDate = (date: string) => convertApiDateTime(date, 'DD MMM YYYY')

function Requests({ travelRequests, onPick }: Required<Pick<Props, 'travelRequests' | 'onPick'>>) {
  const { close } = useScene()

  function choose(request: ApprovedTravelRequest) {
    onPick(selectTravelRequest(request))
    close()
  }

  return (
    <FlatList
      data={travelRequests}
      keyExtractor={({ user_travel_request_id }) => String(user_travel_request_id)}
      renderItem={({ item }) => (
        <ListRow
          title={[item.request_code, item.travel_type_string].filter(Boolean).join(' ')}
          description={`${item.travel_location}\n${writeDate(item.start)} - ${writeDate(item.end)}`}
          onPress={() => choose(item)}
        />
      )}
      ListEmptyComponent={<EmptyState />}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } })
