/*
 * Turns one clock request into a change of a session. clock reads the step from process_flag, then
 * either opens a session or finds the running one, and appends the step with its time. The last
 * step of a session decides, through ORDER, which may follow. Refusals are thrown before anything
 * is stored, so a refused request leaves sessions and claims as they were.
 */
import type { Company } from '../../company'
import { nextId } from '../../nextId'
import type { Person } from '../../people'
import { type Call, refuse, text } from '../../routes'
import { claimOvertime } from './overtime'
import { Flag, lastClocked, type Session, type Shift } from './sessions'
import { findProject, findTeam, type Team } from './teams'

const EARTH_RADIUS = 6_371_000
const radians = (degrees: number) => (degrees * Math.PI) / 180

/** In metres, by the law of cosines on a sphere. */
function distance(latitude: number, longitude: number, office: { latitude: number; longitude: number }): number {
  const [here, there] = [radians(latitude), radians(office.latitude)]
  const turn = Math.cos(radians(longitude - office.longitude))
  const cosine = Math.sin(here) * Math.sin(there) + Math.cos(here) * Math.cos(there) * turn
  // For two equal points rounding can lift the cosine just above 1, where acos gives NaN. As a
  // measure, 0.001 degrees of latitude come to about 111 metres.
  return EARTH_RADIUS * Math.acos(Math.min(1, cosine))
}

/** Refuses a step that is taken elsewhere than where the team works. */
function checkPlace({ name, office, networks }: Team, body: Call['body']) {
  if (office) {
    const metres = Math.round(distance(Number(body.latitude), Number(body.longitude), office))
    // The team's distance is in kilometres: 0.2 lets 200 metres pass and refuses 201.
    if (!text(body.latitude) || metres > office.distance * 1000) throw refuse(`You are not within range of ${name}.`)
  }
  if (networks && !networks.includes(text(body.ip_address))) throw refuse(`You are not in the network of ${name}.`)
}

function checkCode({ name, code }: Team, body: Call['body']) {
  // A team without a code accepts whatever was scanned, or nothing.
  if (code && text(body.check_in_data) !== code) throw refuse(`This is not the QR code of ${name}.`)
}

/**
 * Both ids must fit: the shift must belong to the person, and the team must be that shift's.
 * Either mismatch gets the same refusal.
 */
function findShift({ timeTracking }: Company, person: Person, body: Call['body']): Shift {
  const shift = timeTracking.shifts.find(({ id, person: owner }) => {
    return owner === person && String(id) === text(body.rostering_shift_time_id)
  })
  if (!shift || String(shift.team.id) !== text(body.rostering_team_id)) throw refuse('This is not one of your shifts.')
  return shift
}

function clockIn(company: Company, person: Person, body: Call['body']): Session {
  const { sessions } = company.timeTracking
  const shift = text(body.rostering_shift_time_id) ? findShift(company, person, body) : undefined
  // A shift brings its own team, so team_id counts only without one.
  const team = shift?.team ?? findTeam(person, body.team_id)
  const last = lastClocked(company, person)
  if (last && last.end === undefined) {
    // Clocking in again to the same work yields the running session. Its start stays, and clock
    // merely adds another clock-in step.
    if (last.team === team && last.shift === shift) return last
    throw refuse(`You are already clocked in to ${last.team.name}.`)
  }
  // This comes after the look at the running session, so a repeated clock-in still succeeds once
  // the shift is over.
  if (shift && shift.end < Date.now()) throw refuse('This shift has ended.')
  // Place, network and QR code are checked only for work outside a shift; clockOut draws the same
  // line.
  if (!shift) {
    checkPlace(team, body)
    checkCode(team, body)
  }
  const session: Session = {
    id: nextId(sessions),
    person,
    team,
    shift,
    start: Date.now(),
    steps: [],
    description: '',
    place: { name: '', latitude: text(body.latitude), longitude: text(body.longitude) },
    isOpen: true,
    lateReason: text(body.clock_in_late_reason) || undefined,
  }
  sessions.push(session)
  return session
}

function clockOut(company: Company, session: Session, body: Call['body']) {
  const { team, shift } = session
  const description = text(body.description)
  if (!shift) {
    checkPlace(team, body)
    checkCode(team, body)
    if (team.needs?.description && !description.trim()) throw refuse('Please describe what you worked on.')
  }
  const project = findProject(team, body.company_project_id)
  // A refused claim throws before the end is set, so the session keeps running and the person can
  // clock out without the claim.
  if (body.applyOT === true) claimOvertime(company, session, text(body.ot_description))
  Object.assign(session, { end: Date.now(), description, project })
}

/** After which steps each may come, and what its sender hears otherwise. */
const ORDER: Record<number, [after: number[], refusal: string]> = {
  [Flag.startBreak]: [[Flag.clockIn, Flag.endBreak], 'You can take a break only while you work.'],
  [Flag.endBreak]: [[Flag.startBreak], 'You are not on a break.'],
  [Flag.clockOut]: [[Flag.clockIn, Flag.endBreak], 'You are on a break, or not clocked in.'],
}

function findRunning(company: Company, person: Person, flag: number, body: Call['body']): Session {
  const session = lastClocked(company, person)
  // An unknown flag has no entry and may follow nothing. For a known one, a break may start after
  // a clock-in or a finished break, but not after a clock-out.
  const [after, refusal] = ORDER[flag] ?? [[], 'This step does not exist.']
  // As with the real server, a step that arrives twice counts twice.
  if (!session || ![...after, flag].includes(session.steps.at(-1)?.flag ?? 0)) throw refuse(refusal)
  const { team, shift } = session
  // Work in a shift is matched by the shift, other work by the team, so a step can't land in a
  // session that its sender doesn't mean.
  const isSame = shift ? findShift(company, person, body) === shift : text(body.team_id) === String(team.id)
  if (!isSame) throw refuse(`You are clocked in to ${team.name}.`)
  return session
}

/** Takes the step that the body describes, and yields the session after it. */
export function clock(company: Company, person: Person, body: Call['body']): Session {
  const flag = Number(body.process_flag)
  const session = flag === Flag.clockIn ? clockIn(company, person, body) : findRunning(company, person, flag, body)
  if (flag === Flag.clockOut) clockOut(company, session, body)
  // Added last, because findRunning judges by the step before this one, and a refusal in clockOut
  // must leave no clock-out step.
  session.steps.push({ flag, at: Date.now() })
  return session
}
