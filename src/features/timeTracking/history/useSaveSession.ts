import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import { type Id, isSame } from '../../../api/byValue'
import { day } from '../../../api/readers'
import { atHand, notSent, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { useSender } from '../../../ui/useSender'
import { device } from '../../../platform/device'
import type { SessionForm } from './sessionForm'
import type { TimesheetSession } from './TimesheetDay'
import { useHistory } from './useHistory'

/** Saves a logged session as a whole, and of a clocked one what the user says about it. */
export function useSaveSession({ id, is_manual }: TimesheetSession) {
  const { call } = useCall()
  const { loadDays } = useHistory()
  const sendOnce = useSender<Id>()

  const projectOf = ({ project }: SessionForm) => ({ company_project_id: Number(project?.id ?? 0) })

  /** Yields under which identifier the server has the session; it is empty for a new one. */
  async function log(form: SessionForm, heldAs: Id = ''): Promise<Reply<Id>> {
    const { start, end, team, description, location, latitude, longitude } = form
    const reply = await call(timeTrackingActionExecute, heldAs ? 'update_manualTimesheet' : 'post_manualTimesheet', {
      timesheet_team_setting_id: team?.id ?? null,
      start,
      end,
      description,
      location_name: location,
      latitude,
      longitude,
      curr_timezone: device.timeZone,
      ...projectOf(form),
      queryString: heldAs,
    })
    return reply.ok ? { ...reply, data: heldAs } : reply
  }

  /** Looks for a new session in the history. */
  async function find({ start, end, team }: SessionForm): Promise<Reply<Id | undefined>> {
    const reply = await loadDays(day(start), day(end))
    if (!reply.ok) return reply
    const session = reply.data
      .flatMap(({ clock_in_list }) => clock_in_list)
      .find(
        (held) =>
          held.is_manual &&
          `${held.start_date} ${held.start_time}` === start &&
          `${held.end_date} ${held.end_time}` === end &&
          isSame(held.team_id, team?.id ?? ''),
      )
    return atHand(session?.id)
  }

  return function save(form: SessionForm): Promise<Reply> {
    if (!is_manual) {
      const edit = { description: form.description, ...projectOf(form), queryString: `/${id}` }
      return call(timeTrackingActionExecute, 'post_timetrackingClockIn', edit)
    }
    if (id) return log(form, id)
    return sendOnce(form, {
      // The same may have arrived for a form that the user has left. It would count twice.
      async send() {
        const held = await find(form)
        return held.ok ? log(form, held.data) : notSent(held.message)
      },
      find: () => find(form),
      change: (heldAs) => log(form, heldAs),
    })
  }
}
