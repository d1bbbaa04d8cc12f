import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import { list } from '../../../api/readers'
import { as } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { device } from '../../../platform/device'
import { useAppSelector } from '../../../reducers/store'
import { timesheetDay } from './TimesheetDay'

/** The finished sessions of the user. */
export function useHistory() {
  const { busy, call } = useCall()
  const employment_info_id = useAppSelector((state) => state.authReducer.employment_info_id)

  /** Of the days from the first to the last, both "2024-03-01". */
  const loadDays = (start: string, end: string) =>
    call(timeTrackingActionExecute, 'post_timetrackingTimesheetHistory', {
      start,
      end,
      curr_timezone: device.timeZone,
      employment_info_id,
    }).then(as(list(timesheetDay)))

  return { busy, loadDays }
}
