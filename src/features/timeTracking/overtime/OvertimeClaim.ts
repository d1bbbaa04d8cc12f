import { rosteringActionExecute } from '../../../actions/rostering'
import { day, id, list, number, record, text, type ValueOf } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { device } from '../../../platform/device'

/** What an employee asks for who has worked past the end of a shift. */
export const overtimeClaim = record({
  id,
  request_by: text,
  start_date: day,
  /** "02:30:00": the overtime, and the whole session. */
  ot_hour: text,
  total_hour: text,
  status: number,
  created_at: day,
  clock_in_date: day,
  /** "09:00:00 AM" */
  clock_in_time: text,
  clock_out_date: day,
  clock_out_time: text,
  approved_by: text,
  /** In minutes. */
  buffer_time: number,
  description: text,
})
export type OvertimeClaim = ValueOf<typeof overtimeClaim>

/** The claims on which the user decides. */
export const fetchClaims = (call: Call): Promise<Reply<OvertimeClaim[]>> =>
  call(rosteringActionExecute, 'get_overtimeClaimList', { queryString: `curr_timezone=${device.timeZone}` }).then(
    as(list(overtimeClaim)),
  )
