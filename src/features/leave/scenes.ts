/*
 * Maps the names of the leave scenes to functions that import their modules, so a module is
 * requested only when its function is called. The same object feeds the navigation types below.
 */
import type { ScenesOf } from '../../platform/navigation'

export const leaveScenes = {
  LeaveModuleHomeContainer: () => import('./LeaveModuleHomeContainer'),
  MyLeaveModuleBalanceContainer: () => import('./balances/MyLeaveModuleBalanceContainer'),
  LeaveModuleBalanceContainer: () => import('./balances/LeaveModuleBalanceContainer'),
  TeamLeaveSearchBalanceContainer: () => import('./balances/TeamLeaveSearchBalanceContainer'),
  TeamLeaveBalanceContainer: () => import('./balances/TeamLeaveBalanceContainer'),
  ApplyLeaveRequestListContainer: () => import('./apply/LeavePolicyChoice'),
  SpecialLeaveContainer: () => import('./apply/SpecialLeaveContainer'),
  LeaveDaySelectionContainer: () => import('./apply/LeaveDaySelectionContainer'),
  ApplyLeaveSummary: () => import('./apply/LeaveApplicationForm'),
  LeaveModuleDraftListContainer: () => import('./apply/LeaveModuleDraftListContainer'),
  LeaveModuleRequestListContainer: () => import('./requests/LeaveModuleRequestListContainer'),
  // redirect.ts opens this scene by its name, so the key can't be renamed here alone.
  LeaveModuleSummaryContainer: () => import('./requests/LeaveModuleSummaryContainer'),
  MyLeaveApprovalRoutingContainer: () => import('./requests/MyLeaveApprovalRoutingContainer'),
}

/**
 * Merges into the navigation module's own interface. Being derived from the object above, it
 * follows when an entry is added or renamed.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof leaveScenes> {}
}
