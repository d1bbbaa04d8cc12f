import type { Dayjs } from 'dayjs'

import { momentOf } from '../times'
import type { Timesheet } from '../Timesheet'

/** Whether clocking out now would be overtime that the team keeps a record of. */
export function isPastShift(timesheet: Timesheet, now: Dayjs): boolean {
  const { team, clock_in_shift_date_start, clock_in_shift_date_end, clock_in_shift_end_time } = timesheet
  if (!team?.is_track_ot_clock_out) return false
  const end = momentOf(clock_in_shift_date_end || clock_in_shift_date_start, clock_in_shift_end_time)
  const tolerated = (team.is_enable_clock_out_buffer_time && team.clock_out_buffer_time) || 0
  return now.diff(end, 'minute', true) > tolerated
}
