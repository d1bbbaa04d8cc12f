/*
 * Maps the scene names of time tracking to loaders of their components, and makes the same names
 * known to the navigation's types. A component is imported only when its loader is called.
 */
import type { ScenesOf } from '../../platform/navigation'

export const timeTrackingScenes = {
  TimeTrackingContainer: () => import('./TimeTrackingContainer'),
  TimeTrackingTeamContainer: () => import('./TimeTrackingTeamContainer'),
  TimeTrackingListContainer: () => import('./session/RunningSessionContainer'),
  TimeTrackedSummaryContainer: () => import('./session/TimeTrackedSummaryContainer'),
  ManualClockInContainer: () => import('./history/SessionFormContainer'),
  TimeTrackingRosteringShiftContainer: () => import('./shifts/TodaysShiftsContainer'),
  RosteringShiftClockInContainer: () => import('./shifts/RosteringShiftClockInContainer'),
  LateClockInContainer: () => import('./shifts/LateClockInContainer'),
  OvertimeClaimContainer: () => import('./overtime/OvertimeClaimContainer'),
  OvertimeTeamRequestList: () => import('./overtime/OvertimeTeamRequestList'),
  OvertimeClaimDetailContainer: () => import('./overtime/OvertimeClaimDetailContainer'),
}

/**
 * Merged into the navigation's own interface and derived from the map, so a scene that is added
 * above needs no second entry here.
 */
declare module '../../platform/navigation' {
  interface SceneProps extends ScenesOf<typeof timeTrackingScenes> {}
}
