/*
 * Maps scene names to imports that run on demand, and merges their types into the navigation's
 * SceneProps.
 */
import type { ScenesOf } from '../../platform/navigation'

export const quicklinksScenes = {
  ToolListContainer: () => import('./ToolListContainer'),
  ToolListDirectoryContainer: () => import('./ToolListDirectoryContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof quicklinksScenes> {}
}
