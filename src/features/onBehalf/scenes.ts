import type { ScenesOf } from '../../platform/navigation'

export const onBehalfScenes = {
  OnBehalfOfContainer: () => import('./OnBehalfOfContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof onBehalfScenes> {}
}
