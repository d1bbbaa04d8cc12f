import { isOn, isSame } from '../../api/byValue'
import { DIRECT, type TimeTrackingTeam } from './Timesheet'

/** The teams that the user can clock into by hand, or those that ask for their QR code. */
export const clockInTeams = (teams: TimeTrackingTeam[], isQRClockIn: boolean): TimeTrackingTeam[] =>
  teams.filter(({ team_type, qr_code_enable }) => isSame(team_type, DIRECT) && isOn(qr_code_enable) === isQRClockIn)
