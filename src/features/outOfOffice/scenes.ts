/*
 * Maps scene names to loaders, so each module is imported when its loader is called, and merges
 * their props into SceneProps.
 */
import type { ScenesOf } from '../../platform/navigation'

export const outOfOfficeScenes = {
  OutOfOfficeContainer: () => import('./OutOfOfficeContainer'),
  OutOfOfficeRequestContainer: () => import('./OutOfOfficeRequestContainer'),
  OutOfOfficeSelectEmployeeContainer: () => import('./OutOfOfficeSelectEmployeeContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof outOfOfficeScenes> {}
}
