import type { ComponentProps } from 'react'
import { lazily } from '../../../ui/lazily'

const TravelModuleHomeContainer = lazily(() => import('../TravelModuleHomeContainer'))

/** The earlier menu of travel, for the user or for the manager in whose place the user acts. */
export default function TravelActionsContainer(props: Omit<ComponentProps<typeof TravelModuleHomeContainer>, 'types'>) {
  return <TravelModuleHomeContainer {...props} types="TravelTypeContainer" />
}
