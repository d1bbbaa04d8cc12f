import type { ScenesOf } from '../../platform/navigation'

export const checklistsScenes = {
  ChecklistActionsContainer: () => import('./ChecklistActionsContainer'),
  ChecklistItemsContainer: () => import('./ChecklistItemsContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof checklistsScenes> {}
}
