import type { ComponentProps } from 'react'
import type { Id } from '../../../api/byValue'
import { lazily } from '../../../ui/lazily'

const TravelSummaryContainer = lazily(() => import('../requests/TravelSummaryContainer'))

interface Props extends Omit<ComponentProps<typeof TravelSummaryContainer>, 'requestId' | 'form'> {
  /** The trip's own number, or that of the approval. */
  travelRequestID: Id
}

/** One trip in full, which is sent again with the earlier form. */
export default function EarlierTravelSummaryContainer({ travelRequestID, ...props }: Props) {
  return <TravelSummaryContainer {...props} requestId={travelRequestID} form="MultiCityTravelEditContainer" />
}
