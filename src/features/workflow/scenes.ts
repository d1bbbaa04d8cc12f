/*
 * Maps the names of the workflow scenes to functions that import a scene's module only when
 * called.
 */
import type { ScenesOf } from '../../platform/navigation'

export const workflowScenes = {
  WorkflowModuleHomeContainer: () => import('./WorkflowModuleHomeContainer'),
  WorkflowTemplateListContainer: () => import('./form/WorkflowTemplateListContainer'),
  WorkflowForm: () => import('./form/WorkflowForm'),
  // Workflow requests are kept nowhere but on the server.
  WorkflowDraftListContainer: () => import('./WorkflowModuleHomeContainer'),
  WorkflowRequestListContainer: () => import('./requests/WorkflowRequestListContainer'),
  WorkflowSummary: () => import('./requests/WorkflowSummary'),
  WorkflowApprovalRoutingContainer: () => import('./requests/WorkflowApprovalRoutingContainer'),
}

/**
 * Merges these scenes into the `SceneProps` shared by all features; an entry added above is
 * included through `typeof`.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof workflowScenes> {}
}
