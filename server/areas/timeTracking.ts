/*
 * Answers the timesheet request with an empty timesheet, offering the head office to whoever has a
 * manager.
 */
import { ok, type Routes } from '../routes'

const HEAD_OFFICE = { id: 1, name: 'Head office', team_type: 1, qr_code_enable: 0, ip: [] }

export const timeTracking: Routes = {
  /** Managing directors don't clock in. */
  'GET v1/timetracker/timesheet': ({ person }) =>
    ok({ is_clock_in: 0, teams: person.manager ? [HEAD_OFFICE] : [], summary: [] }, { team_project_list: [] }),
}
