import type { ScenesOf } from '../../platform/navigation'

export const travelScenes = {}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof travelScenes> {}
}
