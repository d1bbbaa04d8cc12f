import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import { asList, listFrom } from '../../../api/replyShapes'
import { type Reply, useCall } from '../../../api/useCall'
import { device } from '../../../platform/device'
import { useAppSelector } from '../../../reducers/store'
import type { TimesheetDay } from './TimesheetDay'

/** The finished sessions of the user. */
export function useHistory() {
  const { busy, call } = useCall()
  const employment_info_id = useAppSelector((state) => state.authReducer.employment_info_id)

  /** Of the days from the first to the last, both "2024-03-01". */
  async function loadDays(start: string, end: string): Promise<Reply<TimesheetDay[]>> {
    const reply = await call(timeTrackingActionExecute, 'post_timetrackingTimesheetHistory', {
      start,
      end,
      curr_timezone: device.timeZone,
      employment_info_id,
    }).then(asList<TimesheetDay>)
    if (!reply.ok) return reply
    return { ...reply, data: reply.data.map((day) => ({ ...day, clock_in_list: listFrom(day.clock_in_list) })) }
  }

  return { busy, loadDays }
}
