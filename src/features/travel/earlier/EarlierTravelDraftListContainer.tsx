import type { ComponentProps } from 'react'

import TravelDraftListContainer from '../form/TravelDraftListContainer'

/** The trips that the user began, to go on with in the earlier form. */
export default function EarlierTravelDraftListContainer(props: ComponentProps<typeof TravelDraftListContainer>) {
  return <TravelDraftListContainer {...props} form="MultiCityTravelEditContainer" />
}
