import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import type { TravelFormProps } from '../form/TravelFormProps'

const TravelPolicyListContainer = lazily(() => import('../form/TravelPolicyListContainer'))

/** Where a request for a trip begins on the earlier menu. */
export default function TravelTypeContainer(props: Partial<Pick<TravelFormProps, 'travel_request_type' | 'settings'>>) {
  const { travel_request_type = requestContext('travels', 'my_requests'), settings } = props
  return (
    <TravelPolicyListContainer
      travel_request_type={travel_request_type}
      settings={settings}
      form="MultiCityTravelEditContainer"
    />
  )
}
