import type { Flag, Id } from '../../api/byValue'

/** A team that the user clocks into, or whose shifts the user works. */
export interface TimeTrackingTeam {
  id: Id
  name: string
  team_type: Id
  qr_code_enable?: Flag
  /** The office, in degrees; null where the team may clock in anywhere. */
  latitude?: Id | null
  longitude?: Id | null
  /** How far from the office one may be, in kilometres. */
  distance?: Id | null
  /** The addresses of the office's networks; empty where any will do. */
  ip?: string[] | null
  required_description?: Flag
  manual_required_description?: Flag
  is_track_ot_clock_out?: Flag
  is_enable_clock_out_buffer_time?: Flag
  /** In minutes. */
  clock_out_buffer_time?: Id | null
}

/** Types of teams, and of sessions: clocked into directly, or through a shift. */
export const DIRECT = 1
export const ROSTERED = 2

/** What a step of a session is sent as, and what the timeline knows it by. */
export const Step = { clockIn: 1, startBreak: 2, endBreak: 3, clockOut: 4 } as const
export type ProcessFlag = (typeof Step)[keyof typeof Step]

/** One step of a session, as its timeline shows it. */
export interface TimelineEntry {
  status: string
  status_code: Id
  /** "17:05:30" */
  time: string
  /** "2024-03-01" */
  date?: string | null
  description?: string | null
  project_name?: string | null
}

export interface Project {
  id: Id
  name: string
}

/** The user's time tracking, as the server has it. */
export interface TimesheetStatus {
  is_clock_in?: Flag
  teams: TimeTrackingTeam[]
  clock_in_team_id?: Id | null
  clock_in_type?: Id | null
  clock_in_shift_time_id?: Id | null
  clock_in_shift_date_start?: string | null
  clock_in_shift_date_end?: string | null
  /** "5:00:00 PM" */
  clock_in_shift_end_time?: string | null
  is_qr_code?: Flag
  /** The steps of the running session, else of the last one, oldest first. */
  summary: TimelineEntry[]
  /** How long the session took: "08:30:00". */
  duration?: string | null
  /** Whether the clock-out needs a description. Where the server doesn't say it, the team's own rule holds. */
  require_description?: Flag
}

export interface Timesheet extends TimesheetStatus {
  /** The team of the session. */
  team?: TimeTrackingTeam
  projects: Project[]
}
