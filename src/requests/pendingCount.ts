import { isSame } from '../api/byValue'
import { RequestStatus } from '../ui/requestStatus'

/** What an earlier menu is handed to show how many requests of a team still wait. */
export interface Notified {
  notificationList?: { status?: number | string }[]
}

export const pendingCount = ({ notificationList = [] }: Notified): number =>
  notificationList.filter(({ status }) => isSame(status, RequestStatus.pending)).length
