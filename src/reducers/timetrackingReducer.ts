/*
 * Keeps clock-in status, projects and teams. The whole `data` of a clock-in's reply becomes
 * `currentStatus`.
 */
import { data } from './rules'
import { slice } from './slice'

export const timetrackingReducer = slice(
  { currentStatus: {} as unknown, projects: {} as unknown, teams: [] as unknown },
  {
    TIMETRACKING_POST_CLOCK_IN: data('currentStatus'),
    TIMETRACKING_GET_PROJECTS: data('projects', 'projects'),
    TIMETRACKING_GET_TIMESHEET: data('teams', 'teams'),
  },
)
