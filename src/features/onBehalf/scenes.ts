import type { ScenesOf } from '../../platform/navigation'

export const onBehalfScenes = {
  OnBehalfOfContainer: () => import('./OnBehalfOfContainer'),
  EmployeeListContainer: () => import('./EmployeeListContainer'),
  TeamListContainer: () => import('./TeamListContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof onBehalfScenes> {}
}
