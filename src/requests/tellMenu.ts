import { list } from '../api/readers'
import { as } from '../api/reply'
import type { Call } from '../api/useCall'
import { entries, refresh } from '../platform/navigation'
import { RequestStatus } from '../ui/requestStatus'
import { listQuery } from './listQuery'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import type { RequestListContext, RequestModule } from './RequestListContext'

const WAITING = { status: RequestStatus.pending, dates: null, search: '' }

/** Tells an earlier menu, an entry of the stack, what still waits in a team's list, whatever that has shown last. */
export async function tellMenu<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  call: Call,
  feature: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
  key?: string,
): Promise<void> {
  const queryString = listQuery(feature, context, WAITING, 1)
  const reply = await call(feature.controller, context.api, { queryString }).then(as(list(feature.item)))
  const menu = entries().find((entry) => entry.key === key)
  if (reply.ok && menu) refresh({ notificationList: reply.data }, menu)
}
