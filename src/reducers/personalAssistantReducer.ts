import type { Id } from '../api/byValue'
import { data } from './rules'
import { slice } from './slice'

/**
 * A manager for whom the user acts, as a personal assistant or while the manager is out of office. The manager of a row
 * in a list of all teams comes with a `name` in place of the `user_name`.
 */
export interface ManagerDetails {
  user_name?: string
  name?: string
  email?: string
  employment_info_id: Id
  is_pa?: number | boolean
  isOOO?: number | boolean | string
}

export const personalAssistantReducer = slice(
  { managerList: [] as ManagerDetails[] },
  { PERSONAL_ASSISTANT_GET_MANAGERS: data('managerList', 'personal_assistant_managers') },
)
