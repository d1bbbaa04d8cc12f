/*
 * Shows the choice of trip types in such a way that choosing one opens
 * `MultiCityTravelEditContainer`, not the list's default `TravelForm`.
 */
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import type { TravelFormProps } from '../form/TravelFormProps'

const TravelTypeList = lazily(() => import('../form/TravelTypeList'))

/** Where a request for a trip begins on the earlier menu. */
export default function TravelTypeContainer(props: Partial<Pick<TravelFormProps, 'travel_request_type' | 'settings'>>) {
  // The scene can open without props; the list reads `manager_details` from this context, so it
  // needs a default.
  const { travel_request_type = requestContext('travels', 'my_requests'), settings } = props
  return (
    <TravelTypeList travel_request_type={travel_request_type} settings={settings} form="MultiCityTravelEditContainer" />
  )
}
