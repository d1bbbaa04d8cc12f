/*
 * Registers the on-behalf screens for loading on demand; two keys differ from the file they
 * import, and navigation uses the keys.
 */
import type { ScenesOf } from '../../platform/navigation'

export const onBehalfScenes = {
  OnBehalfOfContainer: () => import('./OnBehalfOfContainer'),
  EmployeeListContainer: () => import('./ManagerSearchContainer'),
  TeamListContainer: () => import('./EarlierManagerListContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof onBehalfScenes> {}
}
