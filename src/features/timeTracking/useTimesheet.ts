import { timeTrackingActionExecute } from '../../actions/timeTracking'
import type { Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { device } from '../../platform/device'
import { t } from '../../texts/translator'
import { type Timesheet, timesheetFrom } from './Timesheet'

export const zoneQuery = () => `?curr_timezone=${device.timeZone}`

/** The user's time tracking, as the server has it. */
export function useTimesheet() {
  const { busy, call } = useCall()

  async function load(): Promise<Reply<Timesheet>> {
    const reply = await call(timeTrackingActionExecute, 'get_timetrackingTimesheet', { queryString: zoneQuery() })
    if (!reply.ok) return reply
    const data = timesheetFrom(reply.body)
    return data ? { ...reply, data } : { ok: false, message: t('common.please_retry') }
  }

  return { busy, load }
}
