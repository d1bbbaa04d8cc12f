import type { Dayjs } from 'dayjs'

import type { Timesheet } from '../Timesheet'
import { shiftEnd } from './shiftEnd'

/** Whether clocking out now would be overtime that the team keeps a record of. */
export function isPastShift(timesheet: Timesheet, now: Dayjs): boolean {
  const { team } = timesheet
  if (!team?.is_track_ot_clock_out) return false
  const tolerated = (team.is_enable_clock_out_buffer_time && team.clock_out_buffer_time) || 0
  return now.diff(shiftEnd(timesheet), 'minute', true) > tolerated
}
