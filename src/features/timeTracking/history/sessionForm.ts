import dayjs from 'dayjs'

import type { Id } from '../../../api/byValue'
import type { TextKey } from '../../../texts/translator'
import type { Project } from '../Project'
import type { TimesheetSession } from './TimesheetDay'

/** What the user can say about a session. */
export interface SessionForm {
  /** "2024-03-01 17:05:30" */
  start: string
  end: string
  team?: { id: Id; name: string; needsDescription: boolean }
  project?: Project
  description: string
  location: string
  /** Of the location, in degrees; empty while they aren't known. */
  latitude: Id
  longitude: Id
}

const MINUTE = 'YYYY-MM-DD HH:mm'
const LONGEST_DESCRIPTION = 190

export function initialForm(session: TimesheetSession, now = dayjs()): SessionForm {
  const { start_date, start_time, end_date, end_time, team_id, company_project_id } = session
  const [today, time] = [now.format('YYYY-MM-DD'), now.format('HH:mm:00')]
  return {
    start: `${start_date || today} ${start_time || time}`,
    end: `${end_date || today} ${end_time || time}`,
    team: team_id
      ? { id: team_id, name: session.team_name, needsDescription: session.required_description }
      : undefined,
    project: company_project_id ? { id: company_project_id, name: session.company_project_name } : undefined,
    description: session.description,
    location: session.location_name,
    latitude: session.latitude,
    longitude: session.longitude,
  }
}

/** The parts of a session that may still be changed. */
interface Changeable {
  /** Start, end, team and project. */
  work: boolean
  description: boolean
  location: boolean
}

/** A clocked session can only be described better. A place stands once the server has taken it. */
export function changeableParts({ is_manual, manual_edit_enable, edit_enable }: TimesheetSession): Changeable {
  if (!is_manual) return { work: false, description: edit_enable, location: false }
  const isNew = manual_edit_enable === undefined
  const isOpen = isNew || manual_edit_enable
  return { work: isOpen, description: isOpen, location: isNew }
}

/** Whether the end comes after the start. Seconds don't count. */
const isInOrder = ({ start, end }: SessionForm): boolean => start.slice(0, 16) < end.slice(0, 16)

/** What is wrong with what can be changed: the title and the text of an alert. */
export function formFault(
  session: TimesheetSession,
  form: SessionForm,
  now = dayjs(),
): [title: TextKey, text: TextKey] | undefined {
  const can = changeableParts(session)
  const description = form.description.trim()
  if (can.work && !isInOrder(form)) {
    return ['timetracking.invalid_endperiod_title', 'timetracking.invalid_endperiod_content']
  }
  const faults: [isWrong: boolean, text: TextKey][] = [
    [can.work && form.end.slice(0, 16) > now.format(MINUTE), 'timetracking.invalid_datetime_selection'],
    [can.description && Boolean(form.team?.needsDescription) && !description, 'timetracking.description_required'],
    [can.description && description.length > LONGEST_DESCRIPTION, 'timetracking.description_max'],
    [can.location && session.require_manual_location && !form.location.trim(), 'timetracking.location_required'],
  ]
  const fault = faults.find(([isWrong]) => isWrong)
  return fault && ['alert.common.oops', fault[1]]
}
