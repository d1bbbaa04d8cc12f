import type { ManagerDetails } from '../reducers/personalAssistantReducer'

export type { ManagerDetails }

/** Names the manager in a call's query; empty when the user acts for nobody. */
export function managerQuery(manager: ManagerDetails | null | undefined, prefix: '' | '&' | '?' = '&'): string {
  const id = manager?.employment_info_id
  return id ? `${prefix}pa_manager_employment_id=${encodeURIComponent(id)}` : ''
}

/**
 * Whether the user may make requests here: their own, or as an assistant the manager's. Somebody who only stands in
 * for a manager out of office may do no more than decide on the team's.
 */
export const managesOwnRequests = (manager: ManagerDetails | null | undefined): boolean =>
  !manager || Boolean(manager.is_pa)
