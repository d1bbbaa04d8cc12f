import type { ScenesOf } from '../../platform/navigation'

export const timeTrackingScenes = {
  TimeTrackingContainer: () => import('./TimeTrackingContainer'),
  TimeTrackingTeamContainer: () => import('./TimeTrackingTeamContainer'),
  TimeTrackingListContainer: () => import('./session/TimeTrackingListContainer'),
  TimeTrackedSummaryContainer: () => import('./session/TimeTrackedSummaryContainer'),
  ManualClockInContainer: () => import('./history/ManualClockInContainer'),
  TimeTrackingRosteringShiftContainer: () => import('./shifts/TimeTrackingRosteringShiftContainer'),
  RosteringShiftClockInContainer: () => import('./shifts/RosteringShiftClockInContainer'),
  LateClockInContainer: () => import('./shifts/LateClockInContainer'),
  OvertimeClaimContainer: () => import('./overtime/OvertimeClaimContainer'),
  OvertimeTeamRequestList: () => import('./overtime/OvertimeTeamRequestList'),
  OvertimeClaimDetailContainer: () => import('./overtime/OvertimeClaimDetailContainer'),
}

declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof timeTrackingScenes> {}
}
