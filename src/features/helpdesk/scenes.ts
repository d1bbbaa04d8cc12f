/*
 * Maps the scene names of the helpdesk to functions that import their screens on demand.
 */
import type { ScenesOf } from '../../platform/navigation'

export const helpdeskScenes = {
  CaseManagementHomeContainer: () => import('./CaseManagementHomeContainer'),
  CaseManagementListContainer: () => import('./CaseManagementListContainer'),
  CaseManagementDetailContainer: () => import('./CaseManagementDetailContainer'),
  CaseManagementAddCaseListContainer: () => import('./CaseCategoriesContainer'),
  CaseManagementNewCaseContainer: () => import('./CaseManagementNewCaseContainer'),
}

/**
 * Merges these names into the navigation module's `SceneProps`, so a scene added above is typed
 * without further work.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof helpdeskScenes> {}
}
