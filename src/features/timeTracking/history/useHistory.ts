/*
 * Requests the sessions of one month and reads the reply as a list of days. A date within the
 * month will do: "2024-02-10" asks for 2024-02-01 to 2024-02-29.
 */
import dayjs from 'dayjs'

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
  // Read at render, so a loadMonth kept from an earlier render still sends the employment of that
  // time.
  const employment_info_id = useAppSelector((state) => state.authReducer.employment_info_id)

  /** Of the month in which a day lies, or that is named: "2024-03". */
  const loadMonth = (date: string) =>
    call(timeTrackingActionExecute, 'post_timetrackingTimesheetHistory', {
      start: dayjs(date).startOf('month').format('YYYY-MM-DD'),
      end: dayjs(date).endOf('month').format('YYYY-MM-DD'),
      curr_timezone: device.timeZone,
      employment_info_id,
    }).then(as(list(timesheetDay)))

  return { busy, loadMonth }
}
