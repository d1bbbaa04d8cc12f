/*
 * Maps the scene names of this feature to screens that are imported on demand, and adds their
 * props to the types of the navigation.
 */
import type { ScenesOf } from '../../platform/navigation'

export const spacesScenes = {
  SpacesContainer: () => import('./SpacesContainer'),
  SpacesCheckin: () => import('./SpacesCheckin'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof spacesScenes> {}
}
