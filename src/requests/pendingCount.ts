import { isSame } from '../api/byValue'
import type { PagedListState } from '../api/usePagedList'
import { entries, type OwnScene, refresh } from '../platform/navigation'
import { RequestStatus } from '../ui/requestStatus'
import type { ManagerDetails } from './ManagerDetails'

/** The earlier menus show how many requests of a team still wait. They hear it from the list, when the user leaves it. */
const MENUS = ['LeavesActionsContainer', 'TravelActionsContainer']

/** What an earlier menu is handed. */
export interface Notified {
  notificationList?: { status?: number | string }[]
}

export const pendingCount = ({ notificationList = [] }: Notified): number =>
  notificationList.filter(({ status }) => isSame(status, RequestStatus.pending)).length

interface TeamList {
  list: Pick<PagedListState<object>, 'items' | 'loading' | 'failed'>
  /** The status to which the list is narrowed. */
  status: number | null
  manager?: ManagerDetails
}

/** Closes a team's list, and tells the menu below it what the list holds; nothing while that isn't known. */
export function closeAndNotify(scene: OwnScene, { list, status, manager }: TeamList): void {
  const below = entries().at(-2)
  const isWatched = scene.isOnTop()
  scene.close()
  if (!isWatched || !below || !MENUS.includes(below.scene)) return
  const menuOf: { manager_details?: ManagerDetails } = below.props ?? {}
  const isSameTeam = isSame(menuOf.manager_details?.employment_info_id, manager?.employment_info_id)
  const hasWaiting = status === null || status === RequestStatus.pending
  if (isSameTeam && hasWaiting) refresh({ notificationList: list.loading || list.failed ? [] : list.items }, below)
}
