/*
 * Lets people log sessions afterwards and correct their finished ones. findSession decides whether
 * a session may be changed, and readSession turns the body into the fields of a logged one. The
 * whole body is read and checked before a session is touched, so a refusal changes nothing.
 * Clocked sessions keep their times and take only a new project and description.
 */
import { nextId } from '../../nextId'
import { type Call, ok, refuse, type Reply, text } from '../../routes'
import type { Session } from './sessions'
import { findProject, findTeam } from './teams'
import { readMoment, zoneOf } from '../../zones'

const LONGEST_DESCRIPTION = 190

function readDescription(body: Call['body'], isRequired = false): string {
  const description = text(body.description)
  if (isRequired && !description.trim()) throw refuse('Please describe what you worked on.')
  // Measured without the outer spaces, though returned with them: 190 letters and a space at the
  // end pass.
  if (description.trim().length > LONGEST_DESCRIPTION) throw refuse('The description is too long.')
  return description
}

/** The finished session that the path names, while it may still be corrected. */
function findSession({ company, person, params }: Call): Session {
  const session = company.timeTracking.sessions.find(
    ({ id, person: owner, end }) => id === Number(params.id) && owner === person && end,
  )
  if (!session) throw refuse('This session does not exist.', 404)
  // Clocking leaves at least one step, logging none. Where isOpen isn't set, a logged session
  // counts as open and a clocked one as closed.
  const isLogged = session.steps.length === 0
  if (!(session.isOpen ?? isLogged)) throw refuse('This session can no longer be changed.')
  return session
}

function readSession(call: Call) {
  const { person, body } = call
  const zone = zoneOf(call)
  const team = findTeam(person, body.timesheet_team_setting_id)
  const start = readMoment(text(body.start), zone)
  const end = readMoment(text(body.end), zone)
  if (!start || !end) throw refuse('Please say from when until when you worked.')
  // Equal times are refused too, so a session has some length. One that ends at this very moment
  // is accepted.
  if (end <= start) throw refuse('The end must lie after the start.')
  if (end > Date.now()) throw refuse('You cannot log work that lies ahead.')
  return {
    team,
    start,
    end,
    project: findProject(team, body.company_project_id),
    description: readDescription(body, team.needs?.loggedDescription),
    place: { name: text(body.location_name), latitude: text(body.latitude), longitude: text(body.longitude) },
  }
}

/** Adds a session that was not clocked. The same again is another one, as with the real server. */
export function logSession(call: Call): Reply {
  const { sessions } = call.company.timeTracking
  // The fields are read before push runs, so a refusal adds no session.
  sessions.push({ id: nextId(sessions), person: call.person, steps: [], isOpen: true, ...readSession(call) })
  return ok('Your session was saved.')
}

export function correctLoggedSession(call: Call): Reply {
  const session = findSession(call)
  if (session.steps.length > 0) return refuse('The times of this session were clocked and stay as they are.')
  // Replaces team, times, project, description and place together; the id and the person stay.
  Object.assign(session, readSession(call))
  return ok('Your session was changed.')
}

/** Changes what was written at clock-out. Whatever else comes with it is ignored, also for a session that was logged. */
export function correctDescription(call: Call): Reply {
  const session = findSession(call)
  const { team } = session
  const project = findProject(team, call.body.company_project_id)
  // A team may demand a description at clock-out but not for logged work, or the reverse, so this
  // asks for another need than readSession does.
  Object.assign(session, { project, description: readDescription(call.body, team.needs?.description) })
  return ok('Your session was changed.')
}
