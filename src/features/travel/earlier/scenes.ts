import type { ScenesOf } from '../../../platform/navigation'

/** Nothing in the application leads to these any more: they open by their scene key alone. */
export const earlierTravelScenes = {
  TravelActionsContainer: () => import('./TravelActionsContainer'),
  TravelTypeContainer: () => import('./TravelTypeContainer'),
  MyTravelRequestContainer: () => import('./MyTravelRequestContainer'),
  MultiCityTravelEditContainer: () => import('./EarlierTravelForm'),
  OneWayTravelEditContainer: () => import('./SingleLegTravelForm'),
  TravelFormEditContainer: () => import('./UnfinishedTravelForm'),
  TravelTeamRequestContainer: () => import('./TravelTeamRequestContainer'),
}

declare module '../../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof earlierTravelScenes> {}
}
