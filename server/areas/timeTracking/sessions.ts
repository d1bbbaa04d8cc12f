import type { Company } from '../../company'
import type { Person } from '../../people'
import type { Project, Team } from './teams'

/** The steps of a session, by the numbers under which they are sent. */
export const Flag = { clockIn: 1, startBreak: 2, endBreak: 3, clockOut: 4 }

interface Step {
  flag: number
  at: number
}

export interface Shift {
  id: number
  person: Person
  team: Team
  start: number
  end: number
  /** Rosters that were typed by hand name no last day. */
  hasNoLastDay?: boolean
}

/** Work from one moment to another. Times are in milliseconds. */
export interface Session {
  id: number
  person: Person
  team: Team
  shift?: Shift
  start: number
  /** Nothing while it runs. */
  end?: number
  /** How it was clocked; nothing when its owner logged it. */
  steps: Step[]
  project?: Project
  description: string
  place: { name: string; latitude: string; longitude: string }
  /** Whether it may still be corrected. Old ones don't say. */
  isOpen?: boolean
  /** Who has corrected it in its owner's place. */
  editedBy?: Person
  lateReason?: string
}

/** Asked for when somebody clocks out after the end of a shift. */
export interface OvertimeClaim {
  id: number
  session: Session
  description: string
  /** As of any request, see `Status`; 2 stands for on hold, 3 for processed. */
  status: number
  decidedBy?: Person
}

export interface TimeTracking {
  /** In the order in which they began, but for those logged later. */
  sessions: Session[]
  shifts: Shift[]
  claims: OvertimeClaim[]
  /** Who has opened the pages with the rosters, by the key with which these know them. */
  visitors: Map<string, Person>
}

/** The session that somebody clocked last. It runs while it has no end. */
export const lastClocked = ({ timeTracking }: Company, person: Person): Session | undefined =>
  timeTracking.sessions.findLast((session) => session.person === person && session.steps.length > 0)

export const isClockedIn = (company: Company, person: Person): boolean => {
  const session = lastClocked(company, person)
  return !!session && session.end === undefined
}

const pad = (value: number) => String(value).padStart(2, '0')

/** "08:30:00", and "123:00:00" after more than five days. */
export function durationText(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000)
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60].map(pad).join(':')
}
