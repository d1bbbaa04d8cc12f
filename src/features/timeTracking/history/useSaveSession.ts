import { timeTrackingActionExecute } from '../../../actions/timeTracking'
import { type Id, isSame } from '../../../api/byValue'
import { atHand, ifRefused, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { device } from '../../../platform/device'
import { useSender } from '../../../ui/useSender'
import { initialForm, type SessionForm } from './sessionForm'
import type { TimesheetDay, TimesheetSession } from './TimesheetDay'
import { useHistory } from './useHistory'

const sessionsOf = (days: TimesheetDay[]) => days.flatMap(({ clock_in_list }) => clock_in_list)

/** Saves a logged session as a whole, and of a clocked one what the user says about it. */
export function useSaveSession({ id, is_manual, start_date }: TimesheetSession) {
  const { call } = useCall()
  const { loadMonth } = useHistory()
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
    const reply = await loadMonth(start).then(ifRefused([]))
    if (!reply.ok) return reply
    const session = sessionsOf(reply.data).find(
      (held) =>
        held.is_manual &&
        `${held.start_date} ${held.start_time}` === start &&
        `${held.end_date} ${held.end_time}` === end &&
        isSame(held.team_id, team?.id ?? ''),
    )
    return atHand(session?.id)
  }

  /** What the user has changed, on top of what the company may have corrected since. */
  async function renew(form: SessionForm, changes: Partial<SessionForm>): Promise<Reply<SessionForm>> {
    const reply = await loadMonth(start_date).then(ifRefused([]))
    if (!reply.ok) return reply
    const held = sessionsOf(reply.data).find((session) => isSame(session.id, id))
    return atHand(held ? { ...initialForm(held), ...changes } : form)
  }

  return async function save(form: SessionForm, changes: Partial<SessionForm>): Promise<Reply> {
    if (id) {
      const renewed = await renew(form, changes)
      if (!renewed.ok) return renewed
      if (is_manual) return log(renewed.data, id)
      const edit = { description: renewed.data.description, ...projectOf(renewed.data), queryString: `/${id}` }
      return call(timeTrackingActionExecute, 'post_timetrackingClockIn', edit)
    }
    return sendOnce(form, {
      // The same may have arrived for a form that the user has left. It would count twice.
      async send() {
        const held = await find(form)
        return held.ok ? log(form, held.data) : held
      },
      find: () => find(form),
      change: (heldAs) => log(form, heldAs),
    })
  }
}
