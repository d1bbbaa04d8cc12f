import type { Id } from '../../../api/byValue'

/** An employee who reports to the user, or to the manager for whom the user acts. */
export interface DirectReport {
  user: { id: Id; name: string; profile_picture?: string | null }
  employee_number?: string | null
  functional_title?: string | null
}
