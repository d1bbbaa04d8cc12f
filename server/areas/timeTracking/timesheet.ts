/*
 * Turns the sessions of a company into what one person sees of them: a sheet with the session they
 * clocked last and its steps, and a history of finished sessions by day. Both only read the
 * sessions, and both show moments by the clocks of the zone they are given. Numbers leave as
 * numbers or as text, depending on the team or the session, so whoever reads the records has to
 * take both.
 */
import type { Company } from '../../company'
import type { Person } from '../../people'
import { type Call, ok, refuse, type Reply, text } from '../../routes'
import { durationText, Flag, isClockedIn, lastClocked, type Session } from './sessions'
import { inText, teamRecord, teamsOf } from './teams'
import { dayAndTime, inZone, readMoment, zoneOf } from '../../zones'

const LABELS = {
  [Flag.clockIn]: 'Clocked In',
  [Flag.startBreak]: 'Started Break',
  [Flag.endBreak]: 'Ended Break',
  [Flag.clockOut]: 'Clocked Out',
}

/**
 * A running session is measured up to now, so its length grows from one request to the next.
 * Breaks are not taken off.
 */
const lengthOf = ({ start, end = Date.now() }: Session) => durationText(end - start)

const timeline = ({ team, steps, project, description }: Session, zone: string) =>
  steps.map(({ flag, at }) => ({
    status: LABELS[flag],
    status_code: flag,
    // The real server writes some days the other way round.
    date: inZone(at, zone).format(team.isInText ? 'DD/MM/YYYY' : 'YYYY-MM-DD'),
    time: dayAndTime(at, zone).time,
    ...(flag === Flag.clockOut ? { description, project_name: project?.name } : {}),
  }))

/**
 * Without a shift there is nothing to add, and the empty object disappears when it is spread into
 * the sheet. The end keeps its time even where the roster names no last day.
 */
function shiftFields({ shift }: Session, zone: string) {
  if (!shift) return {}
  const end = inZone(shift.end, zone)
  return {
    clock_in_shift_time_id: shift.id,
    clock_in_shift_date_start: dayAndTime(shift.start, zone).date,
    clock_in_shift_date_end: shift.hasNoLastDay ? '' : end.format('YYYY-MM-DD'),
    clock_in_shift_end_time: end.format('h:mm:ss A'),
  }
}

/** The running session, else the last one, and where somebody may clock in. */
export function timesheet(company: Company, person: Person, zone: string): object {
  // Sessions that were logged have no steps and are passed over here, however recent they are.
  const session = lastClocked(company, person)
  const teams = teamsOf(person).map(teamRecord)
  if (!session) return { is_clock_in: 0, teams, summary: [] }
  const fields = {
    is_clock_in: isClockedIn(company, person) ? 1 : 0,
    clock_in_team_id: session.team.id,
    clock_in_type: session.shift ? 2 : 1,
    is_qr_code: session.team.code ? 1 : 0,
    duration: lengthOf(session),
    ...shiftFields(session, zone),
  }
  // Numbers come as text here where they don't in the team's own record, and the other way round.
  return { ...(session.team.isInText ? fields : inText(fields)), teams, summary: timeline(session, zone) }
}

function sessionRecord(session: Session, zone: string): object {
  const { id, team, start, end = start, steps, project, description, place, isOpen, editedBy } = session
  // Decides which of the team's rules for descriptions applies, and under which name the record
  // says whether it may be corrected.
  const isLogged = steps.length === 0
  const [first, last] = [dayAndTime(start, zone), dayAndTime(end, zone)]
  const record = {
    id,
    duration: lengthOf(session),
    is_manual: isLogged ? 1 : 0,
    is_qr_code: !isLogged && team.code ? 1 : 0,
    company_project_id: project?.id ?? null,
    company_project_name: project?.name ?? null,
    start_date: first.date,
    start_time: first.time,
    end_date: last.date,
    end_time: last.time,
    team_id: team.id,
    team_name: team.name,
    description,
    location_name: place.name,
    latitude: place.latitude,
    longitude: place.longitude,
    required_description: (isLogged ? team.needs?.loggedDescription : team.needs?.description) ? 1 : 0,
    require_manual_location: team.needs?.place ? 1 : 0,
    ...(isOpen === undefined ? {} : { [isLogged ? 'manual_edit_enable' : 'edit_enable']: isOpen ? 1 : 0 }),
    ...(editedBy ? { edited_by: editedBy.name } : {}),
  }
  // Session 7 gets all its numbers as text, session 8 keeps them; null stays null in both.
  return id % 2 ? inText(record) : record
}

/** The days of a month on which the caller worked, each with its finished sessions. */
export function history(call: Call): Reply {
  const { company, person, body } = call
  const zone = zoneOf(call)
  // Both days count in full, so the same day may be given twice to ask for that day alone.
  const from = readMoment(`${text(body.start)} 00:00:00`, zone)
  const to = readMoment(`${text(body.end)} 23:59:59`, zone)
  if (!from || !to || to < from) return refuse('Please choose a month.')
  if (text(body.employment_info_id) !== String(person.employmentId)) {
    return refuse('You may see your own sessions only.', 403)
  }
  // A session belongs to the moment it began: one that starts at 23:00 on the last day is included
  // with its hours after midnight. Filtering makes a new list, so sorting leaves the company's own
  // order alone.
  const sessions = company.timeTracking.sessions
    .filter((session) => session.person === person && session.end && from <= session.start && session.start <= to)
    .sort((one, other) => one.start - other.start)
  const dayOf = ({ start }: Session) => dayAndTime(start, zone).date
  // A set keeps the order in which days are added, so the sorted sessions give the earliest day
  // first. Days without work don't appear.
  return ok(
    [...new Set(sessions.map(dayOf))].map((date) => {
      const ofDay = sessions.filter((session) => dayOf(session) === date)
      return {
        date,
        duration: durationText(ofDay.reduce((total, { start, end = start }) => total + end - start, 0)),
        clock_in_list: ofDay.map((session) => sessionRecord(session, zone)),
      }
    }),
  )
}
