import type { ComponentProps } from 'react'
import { lazily } from '../../../ui/lazily'

const TravelDraftListContainer = lazily(() => import('../form/TravelDraftListContainer'))

/** The trips that the user began, to go on with in the earlier form. */
export default function EarlierTravelDraftListContainer(props: ComponentProps<typeof TravelDraftListContainer>) {
  return <TravelDraftListContainer {...props} form="MultiCityTravelEditContainer" />
}
