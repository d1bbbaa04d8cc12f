/*
 * Connects the addresses of time tracking and rostering to their handlers. Most requests go
 * straight to a function of another module; those written out here gather the caller's zone, team
 * or last session first and shape the reply.
 */
import { ok, type Routes, text } from '../../routes'
import { clock } from './clock'
import { correctDescription, correctLoggedSession, logSession } from './corrections'
import { decideOnClaim, listClaims } from './overtime'
import { rostersAddress } from './rosterPages'
import { lastClocked } from './sessions'
import { findTeam } from './teams'
import { history, timesheet } from './timesheet'
import { dayAndTime, zoneOf } from '../../zones'

export const timeTracking: Routes = {
  'GET v1/timetracker/timesheet': (call) => {
    const { company, person } = call
    // Somebody who has never clocked in has no last session and gets an empty list.
    const projects = lastClocked(company, person)?.team.projects ?? []
    return ok(timesheet(company, person, zoneOf(call)), { team_project_list: projects })
  },
  'POST v1/timetracker/timesheet': (call) => {
    const { company, person, body } = call
    const zone = zoneOf(call)
    const { steps } = clock(company, person, body)
    // clock has just added a step, so this is the time of the step that was asked for; the 0 only
    // satisfies the types.
    return ok(dayAndTime(steps.at(-1)?.at ?? 0, zone))
  },
  'POST v1/timetracker/timesheet/:id': correctDescription,

  'POST v1/timetracker/timesheet-history': history,
  'POST v1/timetracker/manual-timesheet': logSession,
  'POST v1/timetracker/manual-timesheet/:id': correctLoggedSession,
  'GET v1/timetracker/projects': ({ person, query }) => {
    const { projects } = findTeam(person, text(query.get('team_id')))
    // Sends an object from id to name, such as { 3: 'Booth' }, rather than a list.
    return ok({ projects: Object.fromEntries(projects.map(({ id, name }) => [id, name])) })
  },

  'GET v1/rostering/rostering-sso': ({ company, person }) => ok({ url: rostersAddress(company, person) }),
  'GET v1/rostering/overtime-claim-requests': listClaims,
  'POST v1/rostering/overtime-claim-requests/approve-reject/:id': decideOnClaim,
}
