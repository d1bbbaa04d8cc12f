import { isSame } from '../api/byValue'
import { useCall } from '../api/useCall'
import { entries, useScene } from '../platform/navigation'
import type { ManagerDetails } from './ManagerDetails'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import type { RequestListContext, RequestModule } from './RequestListContext'
import { tellMenu } from './tellMenu'

/** The earlier menus show how many requests of a team still wait. They hear it when the user leaves the list. */
const MENUS = ['LeavesActionsContainer', 'TravelActionsContainer']

/** Closes a team's list, and tells the menu below it what still waits. */
export function useNotifiedMenu<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  feature: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
): () => void {
  const scene = useScene()
  const { call } = useCall()
  return () => {
    const below = scene.isOnTop() ? entries().at(-2) : undefined
    scene.close()
    if (!below || !MENUS.includes(below.scene)) return
    const { manager_details }: { manager_details?: ManagerDetails } = below.props ?? {}
    const isSameTeam = isSame(manager_details?.employment_info_id, context.manager_details?.employment_info_id)
    if (isSameTeam) void tellMenu(call, feature, context, below.key)
  }
}
