import { useRef } from 'react'

import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import { isSame } from '../../../api/byValue'
import { day } from '../../../api/readers'
import { useCall } from '../../../api/useCall'
import { device } from '../../../platform/device'
import { t } from '../../../texts/translator'
import type { SessionForm } from './sessionForm'
import type { TimesheetSession } from './TimesheetDay'
import { useHistory } from './useHistory'

interface Outcome {
  isSaved: boolean
  /** What the server says to it, where its words have arrived. */
  message?: string
}

/** Saves a logged session as a whole, and of a clocked one what the user says about it. */
export function useSaveSession({ id, is_manual }: TimesheetSession) {
  const { busy, call } = useCall()
  const { busy: isLookingUp, loadDays } = useHistory()
  /** Under which the server has the session; empty while it is new. */
  const heldAs = useRef(id)
  /** A new session that was sent without a reply, as long as nobody can say whether it has arrived. */
  const lost = useRef<SessionForm>(undefined)

  function send({ start, end, team, project, description, location, latitude, longitude }: SessionForm) {
    const company_project_id = Number(project?.id ?? 0)
    if (!is_manual) {
      const edit = { description, company_project_id, queryString: `/${id}` }
      return call(timeTrackingActionExecute, 'post_timetrackingClockIn', edit)
    }
    return call(timeTrackingActionExecute, heldAs.current ? 'update_manualTimesheet' : 'post_manualTimesheet', {
      timesheet_team_setting_id: team?.id ?? null,
      start,
      end,
      description,
      location_name: location,
      latitude,
      longitude,
      curr_timezone: device.timeZone,
      company_project_id,
      queryString: heldAs.current,
    })
  }

  /** Looks for the lost session in the history. */
  async function findLost({ start, end, team }: SessionForm): Promise<void> {
    const reply = await loadDays(day(start), day(end))
    if (!reply.ok) return
    lost.current = undefined
    const sessions = reply.data.flatMap(({ clock_in_list }) => clock_in_list)
    const arrived = sessions.find(
      (held) =>
        held.is_manual &&
        `${held.start_date} ${held.start_time}` === start &&
        `${held.end_date} ${held.end_time}` === end &&
        isSame(held.team_id, team?.id ?? ''),
    )
    heldAs.current = arrived?.id ?? ''
  }

  /**
   * A new session that is sent again would count twice, so the history is asked first. One that has arrived is saved, or
   * corrected where the user has changed something since.
   */
  async function save(form: SessionForm): Promise<Outcome> {
    const earlier = lost.current
    if (earlier) {
      await findLost(earlier)
      if (lost.current) return { isSaved: false, message: t('common.please_retry') }
      if (heldAs.current && earlier === form) return { isSaved: true }
    }
    const reply = await send(form)
    if (reply.ok || reply.body || heldAs.current) return { isSaved: reply.ok, message: reply.message }
    lost.current = form
    await findLost(form)
    return heldAs.current ? { isSaved: true } : { isSaved: false, message: reply.message }
  }

  return { busy: busy || isLookingUp, save }
}
