import type { Id } from '../../../api/byValue'

/** What an employee asks for who has worked past the end of a shift. */
export interface OvertimeClaim {
  id: Id
  request_by: string
  /** "2024-03-01" */
  start_date: string
  /** "02:30:00": the overtime, and the whole session. */
  ot_hour: string
  total_hour: string
  status: Id
  created_at: string
  clock_in_date: string
  /** "09:00:00 AM" */
  clock_in_time: string
  clock_out_date: string
  clock_out_time: string
  approved_by?: string | null
  /** In minutes. */
  buffer_time?: Id | null
  description?: string | null
}
