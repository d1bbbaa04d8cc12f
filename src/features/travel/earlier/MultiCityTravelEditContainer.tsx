import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import { resubmission } from '../form/resubmission'
import type { TravelFormProps } from '../form/TravelFormProps'
import { readSummary } from '../requests/TravelSummary'
import { type TravelType, travelTypes } from '../TravelType'

const TravelForm = lazily(() => import('../form/TravelForm'))

interface Props extends Omit<Partial<TravelFormProps>, 'travel_type'> {
  /** The type, or its place among all. */
  travel_type?: TravelType | number
  /** A request that is sent again, as the server describes it. */
  travel_data?: unknown
  isResubmit?: boolean
}

/** The earlier form for a trip of any type. */
export default function MultiCityTravelEditContainer({ travel_type, travel_data, isResubmit, ...props }: Props) {
  return (
    <TravelForm
      travel_request_type={requestContext('travels', 'my_requests')}
      {...props}
      travel_type={travelTypes.find((type, index) => type === travel_type || index === travel_type) ?? 'one_way'}
      {...(isResubmit && resubmission(readSummary(travel_data, {}).request))}
      earlier="full"
    />
  )
}
