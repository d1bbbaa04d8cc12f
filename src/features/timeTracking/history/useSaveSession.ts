import { useRef } from 'react'

import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import { isOn, isSame } from '../../../api/byValue'
import { useCall } from '../../../api/useCall'
import { device } from '../../../platform/device'
import { t } from '../../../texts/translator'
import { dateOf } from '../../../ui/calendarDates'
import type { LoggedSession, SessionForm } from './sessionForm'
import { useHistory } from './useHistory'

interface Outcome {
  isSaved: boolean
  /** What the server says to it, where its words have arrived. */
  message?: string
}

/** Saves a logged session as a whole, and of a clocked one what the user says about it. */
export function useSaveSession({ id, is_manual }: LoggedSession) {
  const { busy, call } = useCall()
  const { busy: isLookingUp, loadDays } = useHistory()
  /** A new session was sent without a reply, and nobody could say whether it had arrived. */
  const isUnsure = useRef(false)

  function send({ start, end, team, project, description, location, latitude, longitude }: SessionForm) {
    const company_project_id = Number(project?.id ?? 0)
    if (!isOn(is_manual)) {
      const edit = { description, company_project_id, queryString: `/${id}` }
      return call(timeTrackingActionExecute, 'post_timetrackingClockIn', edit)
    }
    return call(timeTrackingActionExecute, id ? 'update_manualTimesheet' : 'post_manualTimesheet', {
      timesheet_team_setting_id: team?.id ?? null,
      start,
      end,
      description,
      location_name: location,
      latitude,
      longitude,
      curr_timezone: device.timeZone,
      company_project_id,
      queryString: id ?? '',
    })
  }

  /** Whether the history has the session already. */
  async function isHeld({ start, end, team }: SessionForm): Promise<boolean> {
    const reply = await loadDays(dateOf(start), dateOf(end))
    isUnsure.current = !reply.ok
    const sessions = reply.ok ? reply.data.flatMap(({ clock_in_list }) => clock_in_list) : []
    return sessions.some(
      (held) =>
        isOn(held.is_manual) &&
        `${held.start_date} ${held.start_time}` === start &&
        `${held.end_date} ${held.end_time}` === end &&
        isSame(held.team_id, team?.id),
    )
  }

  /** A new session that is sent again would count twice, so the history is asked first. */
  async function save(form: SessionForm): Promise<Outcome> {
    if (isUnsure.current) {
      if (await isHeld(form)) return { isSaved: true }
      if (isUnsure.current) return { isSaved: false, message: t('common.please_retry') }
    }
    const reply = await send(form)
    const isLost = !reply.ok && !reply.body && !id
    return isLost && (await isHeld(form)) ? { isSaved: true } : { isSaved: reply.ok, message: reply.message }
  }

  return { busy: busy || isLookingUp, save }
}
