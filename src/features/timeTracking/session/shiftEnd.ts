import type { Dayjs } from 'dayjs'

import { endOfShift, momentOf } from '../times'
import type { Timesheet } from '../Timesheet'

/** When the shift ends that the session was clocked into. The clock-in stands for its start, which the server doesn't say. */
export function shiftEnd(timesheet: Timesheet): Dayjs {
  const { summary, clock_in_shift_date_start, clock_in_shift_date_end, clock_in_shift_end_time } = timesheet
  const start = momentOf(summary[0]?.date ?? '', summary[0]?.time ?? '')
  return endOfShift(start, clock_in_shift_date_start, clock_in_shift_date_end, clock_in_shift_end_time)
}
