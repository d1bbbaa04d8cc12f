import type { ScenesOf } from '../../platform/navigation'

export const travelScenes = {
  TravelForm: () => import('./form/TravelForm'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof travelScenes> {}
}
