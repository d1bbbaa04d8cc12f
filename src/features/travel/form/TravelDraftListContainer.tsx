/*
 * Lists the saved travel drafts and opens the chosen one in a form. `DraftList` gets the functions
 * that load, describe, open and delete a draft, while this component supplies the texts, events
 * and route. If the requests are made for someone else, the manager's details go along and the
 * event names get a suffix.
 */
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { DraftList } from '../../../requests/DraftList'
import { t } from '../../../texts/translator'
import { warn } from '../../../ui/dialogs'
import type { TravelFormLeg } from './EnteredTravel'
import { travelDrafts } from './travelDrafts'
import type { TravelFormProps, TravelFormScene } from './TravelFormProps'

/** Where a trip begins and where it ends, as far as that is known. */
const writeRoute = (legs: TravelFormLeg[]) => {
  // The stops between are left out: Rome to Oslo and Oslo to Bonn give "Rome - Bonn".
  const places = [legs[0]?.travel_from, legs.at(-1)?.travel_to]
  // With neither end known there is no subtitle at all, rather than a lone dash.
  return places.some(Boolean) ? places.join(' - ') : undefined
}

interface Props extends Pick<TravelFormProps, 'travel_request_type' | 'settings'> {
  form?: TravelFormScene
}

/** The trips that the user began to ask for, on this device. */
export default function TravelDraftListContainer({ form = 'TravelForm', ...props }: Props) {
  const manager = props.travel_request_type.manager_details
  const onBehalf = manager ? '_on_behalf' : ''

  // Only logs and asks; the deletion itself is handed to `DraftList` separately as `remove`.
  function askDelete() {
    firebaseLogEvent(`click_delete_draft_travel_item${onBehalf}`)
    return warn(t('travel.travel_draft_list.delete_draft'), t('travel.travel_draft_list.delete_draft_alert'))
  }

  return (
    <DraftList
      manager={manager}
      load={travelDrafts.list}
      rowOf={({ travel_type, entered }) => ({
        title: t(`travel.travel_type.${travel_type}`),
        subtitle: writeRoute(entered.travel_legs),
      })}
      onOpen={({ id, travel_type, entered, travelRequestId }) => {
        firebaseLogEvent(`click_draft_travel_item${onBehalf}`)
        // `begun` carries the draft's id, which lets the form know which draft it continues.
        // `travelRequestId` goes along so that a withdrawn request is still sent back as the same
        // one.
        open(form, { ...props, travel_type, entered, travelRequestId, begun: { id, request: 'new' } })
      }}
      askDelete={askDelete}
      remove={({ id }) => travelDrafts.remove(id)}
      firebase={{
        sceneName: `draft_travel_screen${onBehalf}`,
        className: 'DraftTravelScreen',
        logEvent: `view_draft_travel_screen${onBehalf}`,
      }}
    />
  )
}
