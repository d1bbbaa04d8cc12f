/*
 * Fills time tracking with data that always fits the moment at which it is created. Past days are
 * counted back from today's midnight, while running work is counted in minutes before now.
 * createTimeTracking adds the claims with their shifts and sessions, then the histories, the
 * rosters, those who are at work and those still clocked in after a shift. All of it goes through
 * addSession and addShift into one shared state, where ids follow from the lengths of the lists,
 * so the order of the calls decides the ids.
 */
import { now } from '../../clock'
import { type Person, personNamed } from '../../people'
import { Status } from '../../requests/approvals'
import { Flag, type Session, type Shift, type TimeTracking } from './sessions'
import { everyTeam, type Team, teamsOf } from './teams'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

/** A time of day as "9:05" or "9:05:30", from midnight. That of the next day goes on: "25:15". */
function timeOfDay(time: string): number {
  // Missing parts count as 0. "25:15" gives 90,900,000 milliseconds, which added to a midnight is
  // 1:15 on the following day.
  const [hours = 0, minutes = 0, seconds = 0] = time.split(':').map(Number)
  return hours * HOUR + minutes * MINUTE + seconds * 1000
}

function findTeam(name: string): Team {
  const team = everyTeam.find((one) => one.name === name)
  // A misspelt team stops the seeding at once instead of leaving a session without a team.
  if (!team) throw new Error(`There is no team ${name}`)
  return team
}

/**
 * The picked fields go into the session unchanged; those declared here are translated by
 * addSession.
 */
interface Row extends Partial<Pick<Session, 'description' | 'isOpen' | 'shift'>> {
  team: string
  /** From when until when; without an end it still runs. */
  times: [start: number, end?: number]
  /** Breaks, the last of which may still go on. */
  breaks?: [start: number, end?: number][]
  /**
   * Leaves the session without steps, by which corrections tell logged work from clocked.
   */
  isLogged?: boolean
  place?: string
  hasProject?: boolean
  /**
   * Names the person's manager as the one who edited the session.
   */
  isCorrected?: boolean
}

const HOTEL = { latitude: '3.0733', longitude: '101.6067' }

function addSession({ sessions }: TimeTracking, person: Person, row: Row): Session {
  // What remains in rest is description, isOpen and shift. It is spread last below, so a given
  // description replaces the empty default.
  const { team: name, times, breaks = [], isLogged, place = '', hasProject, isCorrected, ...rest } = row
  const [start, end] = times
  const team = findTeam(name)
  // Steps must stand in order of time, as the last one tells what the person is doing. A break
  // without an end adds only its start, and a session without an end gets no clock-out.
  const steps = [
    { flag: Flag.clockIn, at: start },
    ...breaks.flatMap(([from, to]) => [
      { flag: Flag.startBreak, at: from },
      ...(to ? [{ flag: Flag.endBreak, at: to }] : []),
    ]),
    ...(end ? [{ flag: Flag.clockOut, at: end }] : []),
  ]
  const session: Session = {
    id: sessions.length + 1,
    person,
    team,
    start,
    end,
    steps: isLogged ? [] : steps,
    project: hasProject ? team.projects[0] : undefined,
    description: '',
    place: { name: place, ...(place ? HOTEL : { latitude: '', longitude: '' }) },
    editedBy: isCorrected ? person.manager : undefined,
    ...rest,
  }
  sessions.push(session)
  return session
}

/** Beside the ordinary days: evenings `daysAgo`, one for each thing that a correction may or may not change. */
const EVENINGS: [daysAgo: number, times: [string, string], row: Omit<Row, 'times'>, rest?: [string, string]][] = [
  [100, ['9:00', '132:00'], { team: 'Marketing', description: 'Forgot to clock out' }],
  [9, ['19:00', '19:00:20'], { team: 'Client visits', description: 'By mistake', isOpen: true }],
  [7, ['19:00', '21:00'], { team: 'Marketing', isLogged: true, hasProject: true, isOpen: true }],
  [6, ['19:30', '22:00'], { team: 'Client visits', isLogged: true, description: 'Dinner with Selera', isOpen: true }],
  [5, ['19:00', '20:30'], { team: 'Client visits', description: 'Late call' }],
  [4, ['19:00', '21:30'], { team: 'Client visits', isLogged: true, description: 'Food fair', place: 'Hotel Cempaka' }],
  [
    3,
    ['19:00', '22:30'],
    {
      team: 'Marketing',
      isLogged: true,
      description: 'Booth',
      place: 'Hotel Cempaka',
      isOpen: false,
      isCorrected: true,
    },
  ],
  [2, ['21:30', '25:15'], { team: 'Warehouse gate', isOpen: true }, ['23:50', '24:10']],
  [
    1,
    ['19:05:30', '21:00'],
    { team: 'Client visits', isLogged: true, description: 'Tasting', place: 'Hotel Cempaka', isOpen: true },
  ],
]

/** Who has worked here before. Everybody else finds an empty history. */
const WITH_HISTORY = ['aina', 'farid', 'mei', 'kumar', 'hafiz']

/**
 * The day picks the team: 7 days ago gives 7 % 5 = 2, Client visits. addHistory writes its
 * description for the same remainder, so moving the names would put it under another team.
 */
const TEAMS_OF_DAYS = ['Marketing', 'Head office', 'Client visits', 'Warehouse gate', 'Finance floor']

/** Three months of ordinary days and some evenings, and a short session that has just ended. */
function addHistory(state: TimeTracking, person: Person, midnight: number) {
  // From old to new, so that ids grow with time. It starts at 100 for the sake of the oldest
  // evening, though ordinary days begin only 92 days ago.
  for (let daysAgo = 100; daysAgo > 0; daysAgo -= 1) {
    const day = midnight - daysAgo * DAY
    // Taken at noon, since midnight may still be the previous day in UTC: eight hours ahead of it,
    // midnight is 16:00 of the day before, but noon is 04:00 of the same day.
    const weekday = new Date(day + DAY / 2).getUTCDay()
    // From 0 to 10 minutes, varied by person and day yet not random. For id 3 and 20 days ago, 23
    // % 11 = 1: in at 8:56, back from the break at 13:26, out at 18:04.
    const late = ((person.id + daysAgo) % 11) * MINUTE
    if (daysAgo < 93 && person.workingWeek[weekday]) {
      addSession(state, person, {
        team: TEAMS_OF_DAYS[daysAgo % TEAMS_OF_DAYS.length] ?? '',
        times: [day + timeOfDay('8:55') + late, day + timeOfDay('18:02') + 2 * late],
        breaks: [[day + timeOfDay('12:30'), day + timeOfDay('13:25') + late]],
        description: daysAgo % 5 === 2 ? 'Visited shops in Klang' : '',
        hasProject: daysAgo % 3 > 0,
        isOpen: daysAgo < 15,
      })
    }
    // Evenings come whether or not the day was a working day, and after it, as they start later.
    // The first entry, from 9:00 to 132:00, runs on for 123 hours.
    for (const [ago, [start, end], row, rest] of EVENINGS) {
      if (ago !== daysAgo) continue
      addSession(state, person, {
        ...row,
        times: [day + timeOfDay(start), day + timeOfDay(end)],
        breaks: rest && [[day + timeOfDay(rest[0]), day + timeOfDay(rest[1])]],
      })
    }
  }
  const present = Date.now()
  // A session of 45 minutes that ended half an hour ago, still open to corrections.
  addSession(state, person, { team: 'Marketing', times: [present - 75 * MINUTE, present - 30 * MINUTE], isOpen: true })
}

function addShift({ shifts }: TimeTracking, person: Person, team: Team, start: number, end: number): Shift {
  const shift = { id: 500 + shifts.length, person, team, start, end }
  shifts.push(shift)
  return shift
}

/** Yesterday's shift, the one that is going on, and those of the next days. */
function addRoster(state: TimeTracking, person: Person) {
  // People without a rostered team get no shifts here; with several, the first one counts.
  const team = teamsOf(person).find(({ isRostered }) => isRostered)
  if (!team) return
  // Rounded down to the full hour, so today's shift began less than an hour ago: at 14:40 it runs
  // from 14:00 to 22:00.
  const start = Math.floor(Date.now() / HOUR) * HOUR
  for (const day of [-1, 0, 1, 2]) addShift(state, person, team, start + day * DAY, start + day * DAY + 8 * HOUR)
}

/** Who is at work: so many minutes ago they clocked in, and went on breaks. */
const AT_WORK: Record<string, { team: string; since: number; breaks?: [number, number?][] }> = {
  joshua: { team: 'Marketing', since: 150, breaks: [[60, 45]] },
  danial: { team: 'Marketing', since: 200, breaks: [[10]] },
  xinyi: { team: 'Head office', since: 95 },
  haziq: { team: 'Warehouse gate', since: 45 },
  melissa: { team: 'Client visits', since: 30 },
}

/** Who is in a shift that ended so many minutes ago. */
const AFTER_SHIFT: Record<string, { team: string; ended: number; hasNoLastDay?: boolean }> = {
  bijay: { team: 'Production line A', ended: 40 },
  rosnah: { team: 'Production line A', ended: 10 },
  faridah: { team: 'Packing', ended: 5, hasNoLastDay: true },
  sanjay: { team: 'Canteen', ended: 30 },
}

/**
 * hoursLate counts from the end of a shift that runs from 19:00 to 23:00, so 1.25 means clocking
 * out at 0:15, and 117 almost five days later.
 */
const CLAIMS: [username: string, daysAgo: number, hoursLate: number, status: number, description: string][] = [
  ['melissa', 20, 117, 2, 'I forgot to clock out'],
  ['haziq', 18, 1, 3, 'Counted the samples'],
  ['xinyi', 16, 2.5, Status.approved, 'Finished the labels'],
  ['priya', 14, 1.5, Status.rejected, 'Updated the shop'],
  ['joshua', 12, 2.5, Status.pending, 'The delivery came late'],
  ['aina', 11, 1.25, Status.pending, 'Prepared the food fair'],
]

export function createTimeTracking(people: Person[]): TimeTracking {
  const state: TimeTracking = { sessions: [], shifts: [], claims: [], visitors: new Map() }
  // Two starting points: midnight for whole days in the past, the present for whatever is going on
  // now.
  const midnight = now().startOf('day').valueOf()
  const present = Date.now()

  for (const [username, daysAgo, hoursLate, status, description] of CLAIMS) {
    const person = personNamed(people, username)
    const start = midnight - daysAgo * DAY + 19 * HOUR
    const shift = addShift(state, person, findTeam('Production line A'), start, start + 4 * HOUR)
    const times: Row['times'] = [start, shift.end + hoursLate * HOUR]
    // The session starts with its shift but ends later, and that difference is the overtime which
    // the claim shows. Without isOpen, a clocked session like this can't be corrected.
    const session = addSession(state, person, { team: shift.team.name, times, shift })
    // Whatever the status, unless it is pending, the claim counts as decided by the person's
    // manager.
    const decidedBy = status === Status.pending ? undefined : person.manager
    state.claims.push({ id: state.claims.length + 1, session, description, status, decidedBy })
  }
  for (const username of WITH_HISTORY) addHistory(state, personNamed(people, username), midnight)
  for (const person of people) addRoster(state, person)
  for (const [username, { team, since, breaks = [] }] of Object.entries(AT_WORK)) {
    // Larger numbers lie further back. Joshua's [60, 45] is a break of 15 minutes that is over,
    // while danial's [10] has no end and still goes on.
    const ago = (minutes: number) => present - minutes * MINUTE
    addSession(state, personNamed(people, username), {
      team,
      times: [ago(since)],
      breaks: breaks.map(([from, to]) => [ago(from), to && ago(to)]),
      isOpen: true,
    })
  }
  for (const [username, { team, ended, hasNoLastDay }] of Object.entries(AFTER_SHIFT)) {
    const person = personNamed(people, username)
    const end = present - ended * MINUTE
    const shift = addShift(state, person, findTeam(team), end - 8 * HOUR, end)
    shift.hasNoLastDay = hasNoLastDay
    // Clocked in when the shift began and never out, so the session runs past the shift's end: the
    // state in which claimOvertime can accept a claim, if the team has overtime and its buffer is
    // over.
    addSession(state, person, { team, times: [shift.start], shift, isOpen: true })
  }
  return state
}
