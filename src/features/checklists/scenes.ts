/*
 * Registers the checklist scenes for navigation; the list of checklists is opened as
 * ChecklistActionsContainer, not by its module's name.
 */
import type { ScenesOf } from '../../platform/navigation'

export const checklistsScenes = {
  ChecklistActionsContainer: () => import('./ChecklistsContainer'),
  ChecklistItemsContainer: () => import('./ChecklistItemsContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof checklistsScenes> {}
}
