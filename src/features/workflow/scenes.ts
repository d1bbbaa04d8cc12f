import type { ScenesOf } from '../../platform/navigation'

export const workflowScenes = {}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof workflowScenes> {}
}
