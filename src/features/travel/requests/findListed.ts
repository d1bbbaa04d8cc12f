import { travelActionExecute } from '../../../actions/travel'
import { type Id, isSame } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as, atHand, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { listQuery } from '../../../requests/listQuery'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { type TravelRequestItem, travelRequestItem, travelRequests } from './travelRequests'

/** What its list says of a trip, which is found there by its code. The server may refuse where it has none to list. */
export async function findListed(
  call: Call,
  context: RequestListContext<'travels'>,
  id: Id,
  search: string,
): Promise<Reply<TravelRequestItem | undefined>> {
  const queryString = listQuery(travelRequests, context, { status: null, dates: null, search }, 1)
  const reply = await call(travelActionExecute, context.api, { queryString }).then(as(list(travelRequestItem)))
  if (!reply.ok) return reply.body ? atHand(undefined) : reply
  return { ...reply, data: reply.data.find((item) => isSame(travelRequests.idOf(item), id)) }
}
