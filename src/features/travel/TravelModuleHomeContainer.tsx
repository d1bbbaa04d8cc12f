/*
 * Builds the entry screen of travel: useRequestTiles gets what each tile logs and opens, and
 * ModuleHome draws the tiles with the submit button. Whether manager_details is given runs through
 * everything, from the event names to the request context that the next screen receives. The
 * settings loaded here travel along to the drafts and to a new request.
 */
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import type { ManagerDetails } from '../../requests/ManagerDetails'
import { ModuleHome } from '../../requests/ModuleHome'
import { type Notified, pendingCount } from '../../requests/pendingCount'
import { requestContext } from '../../requests/RequestListContext'
import { useRequestTiles } from '../../requests/useRequestTiles'
import { t } from '../../texts/translator'
import { fetchTravelSettings } from './TravelSettings'

interface Props extends Notified {
  manager_details?: ManagerDetails
  /** Where a new request begins. */
  types?: 'TravelPolicyListContainer' | 'TravelTypeContainer'
}

/** Where everything about travel begins, for the user or for the manager in whose place the user acts. */
export default function TravelModuleHomeContainer({
  manager_details,
  types = 'TravelPolicyListContainer',
  ...notified
}: Props) {
  const { call } = useCall()
  // Loaded ahead, so that a form opens at once. One that is opened before they arrive loads them itself.
  const { data: settings } = useLoad(() => fetchTravelSettings(call))
  // Empty for the user's own requests, so the event names below can append it unconditionally.
  const onBehalf = manager_details ? '_on_behalf' : ''
  // The context for drafts and new requests; the lists work out their own from the tile's kind.
  const travel_request_type = requestContext('travels', 'my_requests', manager_details)

  const tiles = useRequestTiles(manager_details, {
    // The kind loses its plural in the event: "my_requests" logs click_my_request_travel, or
    // click_my_request_on_behalf_travel for a manager.
    openList: (kind) => {
      firebaseLogEvent(`click_${kind.replace('requests', 'request')}${onBehalf}_travel`)
      open('TravelRequestListContainer', { travel_request_type: requestContext('travels', kind, manager_details) })
    },
    openDrafts: () => {
      // For a manager this gives click_draft_travel_on_behalf_travel, with "travel" twice, unlike
      // the event of the lists.
      firebaseLogEvent(`click_draft_travel${onBehalf && '_on_behalf_travel'}`)
      open('TravelDraftListContainer', { travel_request_type, settings })
    },
    openManagers: () => {
      firebaseLogEvent('click_on_behalf_of_travel')
      open('OnBehalfOfContainer', { action_type: 'travels' })
    },
  })

  const screen = manager_details ? 'on_behalf_of_manager_travel_screen' : 'travel_screen'
  return (
    <ModuleHome
      title={t('travel.title')}
      heading={t('travel.manage_travel')}
      manager={manager_details}
      firebase={{ sceneName: screen, className: 'TravelScreen', logEvent: `view_${screen}` }}
      tiles={[
        tiles.myRequests,
        { ...tiles.teamRequests, badge: pendingCount(notified) },
        tiles.withdrawn,
        tiles.drafts,
        tiles.onBehalf,
      ]}
      submit={{
        text: t('travel.submit_request'),
        // Doesn't wait for the settings, which are undefined until they have loaded.
        onPress: () => {
          firebaseLogEvent(`click_submit_travel${onBehalf && '_on_behalf_travel'}`)
          open(types, { travel_request_type, settings })
        },
      }}
    />
  )
}
