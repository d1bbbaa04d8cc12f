/*
 * Clocks users in, reads and writes timesheets, and fetches projects and reports.
 */
import { createController } from '../api/createController'

/**
 * Where `{{queryString}}` follows a word directly, the caller supplies the `?` or `/`: "?page=2"
 * gives `timesheet?page=2`. Both manual-timesheet actions send the same POST, and differ only in
 * the operation that the store hears.
 */
export const timeTrackingActionExecute = createController('v1/timetracker/', {
  post_timetrackingClockIn: ['TIMETRACKING_POST_CLOCK_IN', 'POST timesheet{{queryString}}'],
  get_timetrackingTimesheet: ['TIMETRACKING_GET_TIMESHEET', 'GET timesheet{{queryString}}'],
  post_timetrackingTimesheetHistory: ['TIMETRACKING_POST_TIMESHEET_HISTORY', 'POST timesheet-history'],
  post_manualTimesheet: ['TIMETRACKING_POST_MANUAL_TIMESHEET', 'POST manual-timesheet/{{queryString}}', 'data'],
  update_manualTimesheet: ['TIMETRACKING_UPDATE_MANUAL_TIMESHEET', 'POST manual-timesheet/{{queryString}}', 'data'],
  post_downloadReport: ['TIMETRACKING_POST_DOWNLOAD_REPORT', 'POST download-report'],
  get_Projects: ['TIMETRACKING_GET_PROJECTS', 'GET projects{{queryString}}'],
})
