/*
 * Takes overtime claims from clock-out to the manager's decision. claimOvertime stores a pending
 * claim and notifies the manager, listClaims shows managers the claims of their people, and
 * decideOnClaim settles one and notifies the claimant. A claim holds its session rather than a
 * copy of the times, so its hours are worked out anew for each list.
 */
import { writeTime } from '../../clock'
import type { Company } from '../../company'
import { nextId } from '../../nextId'
import { Status } from '../../requests/approvals'
import { type Call, ok, refuse, type Reply } from '../../routes'
import { notify } from '../inbox/notify'
import { durationText, type OvertimeClaim, type Session } from './sessions'
import { inText } from './teams'
import { inZone, zoneOf } from '../../zones'

const MINUTE = 60_000

/** Asks the manager to count the time since the end of the shift. */
export function claimOvertime(company: Company, session: Session, description: string) {
  const { person, team, shift } = session
  const { claims } = company.timeTracking
  // Work outside a shift, or for a team without overtime, has nothing to claim. With a buffer of
  // 15 minutes, a shift that ended at 18:00 allows a claim only after 18:15; a missing buffer
  // counts as 0.
  const isLate = shift && team.overtime && Date.now() > shift.end + (team.overtime.buffer ?? 0) * MINUTE
  if (!isLate) throw refuse('There is no overtime to claim.')
  const id = nextId(claims)
  claims.push({ id, session, description, status: Status.pending })
  // The claim is stored either way; only the notice needs a manager.
  if (!person.manager) return
  notify(company, person.manager, {
    module: 'timetracker',
    title: `Overtime claim from ${person.preferredName}`,
    message: `${person.name} worked past the end of a shift.`,
    link: `timetracker/3/${id}`,
  })
}

const ofTeam = ({ company, person }: Call) =>
  company.timeTracking.claims.filter(({ session }) => session.person.manager === person)

function claimRecord({ id, session, description, status, decidedBy }: OvertimeClaim, zone: string): object {
  // A session that still runs is reckoned up to now.
  const { person, team, shift, start, end = Date.now() } = session
  const [from, to] = [inZone(start, zone), inZone(end, zone)]
  // For a shift from 9:00 to 17:00, clocked from 9:00 to 18:30, the overtime is an hour and a half
  // and the total nine and a half, breaks included. Without a shift the overtime is 0.
  const record = {
    id,
    request_by: person.name,
    start_date: from.format('YYYY-MM-DD'),
    ot_hour: durationText(end - (shift?.end ?? end)),
    total_hour: durationText(end - start),
    status,
    created_at: writeTime(to),
    clock_in_date: from.format('YYYY-MM-DD'),
    clock_in_time: from.format('hh:mm:ss A'),
    clock_out_date: to.format('YYYY-MM-DD'),
    clock_out_time: to.format('hh:mm:ss A'),
    approved_by: decidedBy?.name ?? '',
    buffer_time: team.overtime?.buffer ?? 0,
    description,
  }
  return team.isInText ? inText(record) : record
}

/** The claims on which the caller decides, the latest first. */
export function listClaims(call: Call): Reply {
  const zone = zoneOf(call)
  const records = ofTeam(call).map((claim) => claimRecord(claim, zone))
  // Claims are stored in the order they came. reverse turns the new array from map, not the stored
  // list.
  return ok(records.reverse())
}

export function decideOnClaim(call: Call): Reply {
  // Searching only the caller's people makes a claim of another team look like one that doesn't
  // exist.
  const claim = ofTeam(call).find(({ id }) => id === Number(call.params.id))
  if (!claim) return refuse('This claim does not exist.', 404)
  // A decision is final: a second one would overwrite decidedBy and notify the claimant again.
  if (claim.status !== Status.pending) return refuse('This claim does not wait for your decision.')
  // Whatever isn't 1 rejects the claim, a missing value included.
  const isApproved = Number(call.body.is_approved) === 1
  const outcome = isApproved ? 'approved' : 'rejected'
  Object.assign(claim, { status: isApproved ? Status.approved : Status.rejected, decidedBy: call.person })
  notify(call.company, claim.session.person, {
    module: 'timetracker',
    title: `Overtime claim ${outcome}`,
    message: `${call.person.preferredName} ${outcome} your overtime.`,
    link: `timetracker/1/${claim.id}`,
  })
  return ok(`The overtime claim of ${claim.session.person.name} was ${outcome}.`)
}
