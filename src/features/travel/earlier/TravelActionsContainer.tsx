import type { ComponentProps } from 'react'

import TravelModuleHomeContainer from '../TravelModuleHomeContainer'

/** The earlier menu of travel, for the user or for the manager in whose place the user acts. */
export default function TravelActionsContainer(props: Omit<ComponentProps<typeof TravelModuleHomeContainer>, 'types'>) {
  return <TravelModuleHomeContainer {...props} types="TravelTypeContainer" />
}
