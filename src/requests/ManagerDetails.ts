import type { ManagerDetails } from '../reducers/personalAssistantReducer'
import { t } from '../texts/translator'

export type { ManagerDetails }

/** "On Behalf Of …", in capitals: what a screen's orange strip says. */
export const onBehalfText = (manager: ManagerDetails): string =>
  t('common.on_behalf_of', { userName: manager.user_name || manager.name || '' }).toUpperCase()

/** Names the manager in a call's query; empty when the user acts for nobody. */
export function managerQuery(manager: ManagerDetails | null | undefined, prefix: '' | '&' | '?' = '&'): string {
  const id = manager?.employment_info_id
  return id ? `${prefix}pa_manager_employment_id=${encodeURIComponent(id)}` : ''
}

/** Whoever acts for a manager as a stand-in decides on the team's requests; an assistant also makes the manager's own. */
export const managesOwnRequests = (manager: ManagerDetails | null | undefined): boolean => !manager || !!manager.is_pa
