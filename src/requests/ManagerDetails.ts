import { flag, id, record, text, type ValueOf } from '../api/readers'

/**
 * A manager for whom the user acts, as a personal assistant or while the manager is out of office. The manager of a row
 * in a list of all teams comes with a `name` in place of the `user_name`.
 */
export const managerDetails = record({
  employment_info_id: id,
  user_name: text,
  name: text,
  email: text,
  is_pa: flag,
  isOOO: flag,
})
export type ManagerDetails = ValueOf<typeof managerDetails>

/** Empty when the user acts for nobody. */
export const nameOf = (manager?: ManagerDetails): string => manager?.user_name || manager?.name || ''

/** Names the manager in a call's query; empty when the user acts for nobody. */
export function managerQuery(manager: ManagerDetails | undefined, prefix: '' | '&' | '?' = '&'): string {
  const id = manager?.employment_info_id
  return id ? `${prefix}pa_manager_employment_id=${encodeURIComponent(id)}` : ''
}

/**
 * Whether the user may make requests here: their own, or as an assistant the manager's. Somebody who only stands in
 * for a manager out of office may do no more than decide on the team's.
 */
export const managesOwnRequests = (manager: ManagerDetails | undefined): boolean => !manager || manager.is_pa
