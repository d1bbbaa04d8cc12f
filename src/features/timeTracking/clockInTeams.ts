import { DIRECT, type TimeTrackingTeam } from './Timesheet'

/** The teams that the user can clock into by hand, or those that ask for their QR code. */
export const clockInTeams = (teams: TimeTrackingTeam[], isQRClockIn: boolean): TimeTrackingTeam[] =>
  teams.filter(({ team_type, qr_code_enable }) => team_type === DIRECT && qr_code_enable === isQRClockIn)
