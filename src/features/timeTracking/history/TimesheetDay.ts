import { day, flag, id, list, type Read, record, text, type ValueOf } from '../../../api/readers'

/** A company that says nothing leaves a logged session open. Null closes it, as 0 does. */
const isOpen: Read<boolean | undefined> = (value) => (value === undefined ? undefined : flag(value))

/** A session as the history and its form know it: finished, or only being logged. */
export const timesheetSession = record({
  /** Empty while the session is new. */
  id,
  /** "08:30:00" */
  duration: text,
  /** Logged by hand. */
  is_manual: flag,
  is_qr_code: flag,
  company_project_id: id,
  company_project_name: text,
  start_date: day,
  end_date: day,
  /** "17:05:30" */
  start_time: text,
  end_time: text,
  team_id: id,
  team_name: text,
  description: text,
  location_name: text,
  /** In degrees. */
  latitude: id,
  longitude: id,
  required_description: flag,
  require_manual_location: flag,
  /** Whether a logged session, or a clocked one, may still be changed. */
  manual_edit_enable: isOpen,
  edit_enable: flag,
  /** Who has changed it in the user's place. */
  edited_by: text,
})
export type TimesheetSession = ValueOf<typeof timesheetSession>

/** The sessions of one day. */
export const timesheetDay = record({ date: day, duration: text, clock_in_list: list(timesheetSession) })
export type TimesheetDay = ValueOf<typeof timesheetDay>
