import type { ApiResponse } from '../../api/apiResponse'
import { isSame } from '../../api/byValue'
import { day, flag, id, list, maybe, number, type Read, record, text, type ValueOf } from '../../api/readers'
import { type Project, projectsByName } from './Project'

/** A team that the user clocks into, or whose shifts the user works. */
export const timeTrackingTeam = record({
  id,
  name: text,
  team_type: number,
  qr_code_enable: flag,
  /** The office, in degrees; missing where the team may clock in anywhere. */
  latitude: number,
  longitude: number,
  /** How far from the office one may be, in kilometres. */
  distance: number,
  /** The addresses of the office's networks; empty where any will do. */
  ip: list(text),
  required_description: flag,
  manual_required_description: flag,
  is_track_ot_clock_out: flag,
  is_enable_clock_out_buffer_time: flag,
  /** In minutes. */
  clock_out_buffer_time: number,
})
export type TimeTrackingTeam = ValueOf<typeof timeTrackingTeam>

/** Types of teams, and of sessions: clocked into directly, or through a shift. */
export const DIRECT = 1
export const ROSTERED = 2

/** What a step of a session is sent as, and what the timeline knows it by. */
export const Step = { clockIn: 1, startBreak: 2, endBreak: 3, clockOut: 4 } as const
export type ProcessFlag = (typeof Step)[keyof typeof Step]

/** Also of "16/11/2023 08:00:00". */
const dayOfStep: Read<string> = (value) => day(text(value).replace(/^(\d\d)\/(\d\d)\/(\d{4}).*/, '$3-$2-$1'))

/** One step of a session, as its timeline shows it. */
export const timelineEntry = record({
  status: text,
  status_code: number,
  /** "17:05:30" */
  time: text,
  date: dayOfStep,
  description: text,
  project_name: text,
})
export type TimelineEntry = ValueOf<typeof timelineEntry>

const timesheetStatus = record({
  is_clock_in: flag,
  teams: list(timeTrackingTeam),
  clock_in_team_id: id,
  clock_in_type: number,
  clock_in_shift_time_id: id,
  clock_in_shift_date_start: day,
  clock_in_shift_date_end: day,
  /** "5:00:00 PM" */
  clock_in_shift_end_time: text,
  is_qr_code: flag,
  /** The steps of the running session, else of the last one, oldest first. */
  summary: list(timelineEntry),
  /** How long the session took: "08:30:00". */
  duration: text,
  /** Whether the clock-out needs a description. Where the server doesn't say it, the team's own rule holds. */
  require_description: maybe(flag),
})

/** The user's time tracking, as the server has it. */
export interface Timesheet extends ValueOf<typeof timesheetStatus> {
  /** The team of the session. */
  team?: TimeTrackingTeam
  projects: Project[]
}

/** Nothing when the reply holds no timesheet. */
export function timesheetFrom({ data, team_project_list }: ApiResponse): Timesheet | undefined {
  if (!data || Array.isArray(data)) return undefined
  const status = timesheetStatus(data)
  const team = status.teams.find(({ id }) => isSame(id, status.clock_in_team_id))
  return {
    ...status,
    team,
    require_description: status.require_description ?? team?.required_description,
    projects: projectsByName(team_project_list),
  }
}
