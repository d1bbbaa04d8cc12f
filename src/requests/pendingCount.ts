import { isSame } from '../api/byValue'
import { entries, type OwnScene, refresh } from '../platform/navigation'
import { RequestStatus } from '../ui/requestStatus'

/** The earlier menus show how many requests of a team still wait. They hear it from the list, when the user leaves it. */
const MENUS = ['LeavesActionsContainer', 'TravelActionsContainer']

/** What an earlier menu is handed. */
export interface Notified {
  notificationList?: { status?: number | string }[]
}

export const pendingCount = ({ notificationList = [] }: Notified): number =>
  notificationList.filter(({ status }) => isSame(status, RequestStatus.pending)).length

/** Closes a team's list, and tells the menu below it what the list holds. */
export function closeAndNotify(list: OwnScene, notificationList: object[]): void {
  const below = entries().at(-2)
  const isWatched = list.isOnTop()
  list.close()
  if (isWatched && below && MENUS.includes(below.scene) && notificationList.length > 0)
    refresh({ notificationList }, below)
}
