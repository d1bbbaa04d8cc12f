import type { Flag, Id } from '../../../api/byValue'

/** A finished session, as the history and its form know it. */
export interface TimesheetSession {
  id: Id
  /** "08:30:00" */
  duration?: string | null
  /** Logged by hand. */
  is_manual?: Flag
  is_qr_code?: Flag
  company_project_id?: Id | null
  company_project_name?: string | null
  /** "2024-03-01" */
  start_date: string
  end_date: string
  /** "17:05:30" */
  start_time: string
  end_time: string
  team_id?: Id | null
  team_name?: string | null
  description?: string | null
  location_name?: string | null
  latitude?: Id | null
  longitude?: Id | null
  required_description?: Flag
  require_manual_location?: Flag
  /** Whether a logged session, or a clocked one, may still be changed. */
  manual_edit_enable?: Flag
  edit_enable?: Flag
  /** Who has changed it in the user's place. */
  edited_by?: string | null
}

/** The sessions of one day. */
export interface TimesheetDay {
  /** "2024-03-01" */
  date: string
  duration?: string | null
  clock_in_list: TimesheetSession[]
}
