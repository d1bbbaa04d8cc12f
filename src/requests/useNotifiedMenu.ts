import { isSame } from '../api/byValue'
import { list } from '../api/readers'
import { as } from '../api/reply'
import { useCall } from '../api/useCall'
import { entries, refresh, useScene } from '../platform/navigation'
import { RequestStatus } from '../ui/requestStatus'
import { listQuery } from './listQuery'
import type { ManagerDetails } from './ManagerDetails'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import type { RequestListContext, RequestModule } from './RequestListContext'

/** The earlier menus show how many requests of a team still wait. They hear it when the user leaves the list. */
const MENUS = ['LeavesActionsContainer', 'TravelActionsContainer']

const WAITING = { status: RequestStatus.pending, dates: null, search: '' }

/** Closes a team's list, and tells the menu below it what still waits, whatever the list has shown last. */
export function useNotifiedMenu<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  feature: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
): () => void {
  const scene = useScene()
  const { call } = useCall()

  async function tell(key: string) {
    const queryString = listQuery(feature, context, WAITING, 1)
    const reply = await call(feature.controller, context.api, { queryString }).then(as(list(feature.item)))
    const menu = entries().find((entry) => entry.key === key)
    if (reply.ok && menu) refresh({ notificationList: reply.data }, menu)
  }

  return () => {
    const below = scene.isOnTop() ? entries().at(-2) : undefined
    scene.close()
    if (!below || !MENUS.includes(below.scene)) return
    const { manager_details }: { manager_details?: ManagerDetails } = below.props ?? {}
    const isSameTeam = isSame(manager_details?.employment_info_id, context.manager_details?.employment_info_id)
    if (isSameTeam) void tell(below.key)
  }
}
