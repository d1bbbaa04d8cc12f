/*
 * Ties the names of the travel scenes to functions that import their screens, so a module is
 * loaded only when its function is called, and merges the types into navigation's SceneProps.
 */
import type { ScenesOf } from '../../platform/navigation'

export const travelScenes = {
  TravelModuleHomeContainer: () => import('./TravelModuleHomeContainer'),
  // Here the scene's name and the module's differ.
  TravelPolicyListContainer: () => import('./form/TravelTypeList'),
  TravelForm: () => import('./form/TravelForm'),
  TravelDraftListContainer: () => import('./form/TravelDraftListContainer'),
  TravelRequestListContainer: () => import('./requests/TravelRequestListContainer'),
  TravelSummaryContainer: () => import('./requests/TravelSummaryContainer'),
  TravelApprovalRoutingContainer: () => import('./requests/TravelApprovalRoutingContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof travelScenes> {}
}
