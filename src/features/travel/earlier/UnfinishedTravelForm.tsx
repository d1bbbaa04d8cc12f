/*
 * Opens the travel form with fixed choices and marks it as unfinished, which makes its submit
 * button ask and then only show a notice.
 */
import { requestContext } from '../../../requests/RequestListContext'
import { lazily } from '../../../ui/lazily'
import type { TravelSettings } from '../TravelSettings'
import type { TravelType } from '../TravelType'

const TravelForm = lazily(() => import('../form/TravelForm'))

/**
 * Because settings are passed in, `TravelForm` loads none. The two empty lists are never shown:
 * earlier forms ask for neither training codes nor hotels.
 */
const SAMPLES: TravelSettings = {
  travel_regions: [{ id: 1, display_name: 'Region 1' }],
  travel_purposes: [{ id: 1, display_name: 'Business Meetings' }],
  travel_training_codes: [],
  travel_mode_of_transports: [{ id: 1, display_name: 'Company Car' }],
  travel_hotels: [],
}

/** A form that was never finished: it can be filled in, but not sent. */
export default function UnfinishedTravelForm({ travel_type = 'one_way' }: { travel_type?: TravelType }) {
  return (
    <TravelForm
      travel_type={travel_type}
      travel_request_type={requestContext('travels', 'my_requests')}
      settings={SAMPLES}
      earlier="unfinished"
    />
  )
}
