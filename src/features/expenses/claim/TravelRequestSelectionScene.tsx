/*
 * Lets the user pick the approved travel request for a claim. The requests are loaded for the user
 * or for the person in the manager details, and shown with code, type, place and dates. The choice
 * goes back through the onPick that the opener passed in, and the scene closes.
 */
import { useRecordChanges } from '../../../api/recordChanges'
import { useCall } from '../../../api/useCall'
import { useLoad } from '../../../api/useLoad'
import { useScene } from '../../../platform/navigation'
import type { ManagerDetails } from '../../../requests/ManagerDetails'
import { t } from '../../../texts/translator'
import { writeInWords } from '../../../ui/calendarDates'
import { ListRow } from '../../../ui/ListRow'
import { LoadedList } from '../../../ui/LoadedList'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { fetchTravelRequests } from './fetchTravelRequests'
import { type ApprovedTravelRequest, type SelectedTravelRequest, selectTravelRequest } from './SelectedTravelRequest'

interface Props {
  /** In whose place the user claims. */
  manager?: ManagerDetails
  /**
   * Gets the shortened record that a claim keeps, not the listed request.
   */
  onPick: (request: SelectedTravelRequest) => void
}

/** The approved travel requests, one of which a claim is linked to. */
export default function TravelRequestSelectionScene({ manager, onPick }: Props) {
  const { close } = useScene()
  const { call } = useCall()
  const requests = useLoad(() => fetchTravelRequests(call, manager))
  // Hands over reload so that the list can be fetched again when records change while the scene is
  // open.
  useRecordChanges(requests.reload)

  function choose(request: ApprovedTravelRequest) {
    // Converts the request first, which turns its code into the name that the claim's field
    // displays.
    onPick(selectTravelRequest(request))
    close()
  }

  return (
    <ScreenLayout headerText={t('expense.expense_form_labels.select_request')}>
      <LoadedList
        load={requests}
        items={requests.data}
        keyOf={({ user_travel_request_id }) => String(user_travel_request_id)}
        renderItem={(request) => (
          <ListRow
            title={[request.request_code, request.travel_type_string].filter(Boolean).join(' ')}
            description={`${request.travel_location}\n${writeDate(request.start)} - ${writeDate(request.end)}`}
            onPress={() => choose(request)}
          />
        )}
      />
    </ScreenLayout>
  )
}

/**
 * May stand below the component, as it is called only on rendering, once the module has been
 * evaluated.
 */
const writeDate = (date: string) => writeInWords(date, 'DD MMM YYYY')
