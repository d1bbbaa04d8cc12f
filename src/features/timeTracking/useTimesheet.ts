/*
 * Loads the timesheet and passes it through newest, so that an answer older than a confirmed step
 * doesn't replace it.
 */
import { timeTrackingActionExecute } from '../../actions/timeTracking'
import type { Reply } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { device } from '../../platform/device'
import { t } from '../../texts/translator'
import { newest } from './steps'
import { type Timesheet, timesheetFrom } from './Timesheet'

export const zoneQuery = () => `?curr_timezone=${device.timeZone}`

/** The user's time tracking, as the server has it. */
export function useTimesheet() {
  const { busy, call } = useCall()

  // An unreadable reply fails with its body, a session not yet told of without one. In useClock a
  // missing body stops any step but a clock-out.
  async function load(): Promise<Reply<Timesheet>> {
    const reply = await call(timeTrackingActionExecute, 'get_timetrackingTimesheet', { queryString: zoneQuery() })
    if (!reply.ok) return reply
    const told = timesheetFrom(reply.body)
    if (!told) return { ok: false, body: reply.body, message: t('common.please_retry') }
    const data = newest(told)
    return data ? { ...reply, data } : { ok: false, message: t('timetracking.shows_soon') }
  }

  return { busy, load }
}
