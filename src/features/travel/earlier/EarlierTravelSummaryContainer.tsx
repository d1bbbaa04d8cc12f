import type { ComponentProps } from 'react'
import { lazily } from '../../../ui/lazily'

const TravelSummaryContainer = lazily(() => import('../requests/TravelSummaryContainer'))

/** One trip in full, which is sent again with the earlier form. */
export default function EarlierTravelSummaryContainer(props: ComponentProps<typeof TravelSummaryContainer>) {
  return <TravelSummaryContainer {...props} form="MultiCityTravelEditContainer" />
}
