import type { ScenesOf } from '../../platform/navigation'

export const travelScenes = {
  TravelModuleHomeContainer: () => import('./TravelModuleHomeContainer'),
  TravelPolicyListContainer: () => import('./TravelPolicyListContainer'),
  TravelDraftListContainer: () => import('./form/TravelDraftListContainer'),
  TravelRequestListContainer: () => import('./requests/TravelRequestListContainer'),
  TravelSummaryContainer: () => import('./requests/TravelSummaryContainer'),
  TravelApprovalRoutingContainer: () => import('./requests/TravelApprovalRoutingContainer'),
  TravelForm: () => import('./form/TravelForm'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof travelScenes> {}
}
