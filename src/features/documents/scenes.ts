/*
 * Ties the names of the document scenes to modules that are imported only when asked for, and adds
 * their props to the navigation's types.
 */
import type { ScenesOf } from '../../platform/navigation'

export const documentsScenes = {
  FolderListContainer: () => import('./FolderListContainer'),
  DocumentListContainer: () => import('./DocumentListContainer'),
  DocumentViewContainer: () => import('./DocumentViewContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof documentsScenes> {}
}
