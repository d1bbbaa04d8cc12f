/*
 * Ties scene names to imports that run only when called, and adds the same scenes to the
 * navigation's types.
 */
import type { ScenesOf } from '../../platform/navigation'

export const homeScenes = {
  MoreModulesContainer: () => import('./MoreModulesContainer'),
  MoreHighlightsContainer: () => import('./MoreHighlightsContainer'),
  NewsContainer: () => import('./NewsContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof homeScenes> {}
}
