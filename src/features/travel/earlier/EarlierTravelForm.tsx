/*
 * Opens the shared travel form in its full earlier shape, either blank for a given type or filled
 * from a request that is sent again.
 */
import { maybe, record } from '../../../api/readers'
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import { resubmission } from '../form/resubmission'
import type { TravelFormProps } from '../form/TravelFormProps'
import { readSummary } from '../requests/TravelSummary'
import type { TravelRequest } from '../TravelRequest'
import { travelType } from '../TravelType'

const TravelForm = lazily(() => import('../form/TravelForm'))

interface Props extends Partial<TravelFormProps> {
  /** A request that is sent again. */
  travel_data?: TravelRequest
  /**
   * Has no effect without travel_data.
   */
  isResubmit?: boolean
}

/**
 * Both may be missing; the component then falls back to a one-way trip and a blank form.
 */
export const reads = record({
  travel_type: maybe(travelType),
  travel_data: maybe((data) => readSummary(data).request),
})

/** The earlier form for a trip of any type. */
export default function EarlierTravelForm({
  travel_type = 'one_way',
  travel_request_type = requestContext('travels', 'my_requests'),
  travel_data,
  isResubmit,
  ...props
}: Props) {
  // Later spreads win: what resubmission yields overrides the type and the caller's props, and
  // nothing overrides earlier.
  return (
    <TravelForm
      {...props}
      {...{ travel_type, travel_request_type }}
      {...(isResubmit && travel_data && resubmission(travel_data))}
      earlier="full"
    />
  )
}
