/*
 * Maps the earlier scene keys to dynamic imports, so that a screen's module is loaded only once
 * its function is called, and adds the same keys to the navigation types.
 */
import type { ScenesOf } from '../../../platform/navigation'

/** Nothing in the application leads to these any more: they open by their scene key alone. */
export const earlierLeaveScenes = {
  LeavesActionsContainer: () => import('./LeavesActionsContainer'),
  // A key needn't match its module: this one and several below load a screen of another name, and
  // the key is what callers pass to open.
  MyLeavesContainer: () => import('../apply/LeavePolicyChoice'),
  LeaveTypeContainer: () => import('./EarlierLeaveCalendar'),
  LeaveSummaryContainer: () => import('./EarlierLeaveForm'),
  LeaveDraftListContainer: () => import('../apply/LeaveModuleDraftListContainer'),
  MyLeaveBalanceContainer: () => import('./MyLeaveBalanceContainer'),
  LeaveBalanceContainer: () => import('./LeaveBalanceContainer'),
  EmployeeLeavesSearchContainer: () => import('./EmployeeLeavesSearchContainer'),
  EmployeeLeavesContainer: () => import('./EmployeeLeavesContainer'),
  LeaveRequestListContainer: () => import('./LeaveRequestListContainer'),
  LeavesContainer: () => import('./LeavesContainer'),
  LeaveTeamRequestContainer: () => import('./LeaveTeamRequestContainer'),
  WithdrawnContainer: () => import('./WithdrawnContainer'),
  LeaveModuleWithdrawnContainer: () => import('./WithdrawnContainer'),
  SummaryContainer: () => import('../requests/LeaveModuleSummaryContainer'),
  ManagerSummaryContainer: () => import('./ManagerSummaryContainer'),
}

/**
 * Declaration merging derives the props from the map, so a new entry there needs no second
 * declaration here.
 */
declare module '../../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof earlierLeaveScenes> {}
}
