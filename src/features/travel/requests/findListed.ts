import { travelActionExecute } from '../../../actions/travel'
import { type Id, isSame } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { hasMoreAfter } from '../../../api/usePagedList'
import { listQuery } from '../../../requests/listQuery'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { type TravelRequestItem, travelRequestItem, travelRequests } from './travelRequests'

/** Pages in which a trip is looked for. */
const MOST_PAGES = 10

/** What the list says of a trip; nothing when it isn't there. */
export async function findListed(
  call: Call,
  context: RequestListContext<'travels'>,
  id: Id,
): Promise<Reply<TravelRequestItem | undefined>> {
  for (let page = 1; ; page++) {
    const queryString = listQuery(travelRequests, context, { status: null, dates: null, search: '' }, page)
    const reply = await call(travelActionExecute, context.api, { queryString }).then(as(list(travelRequestItem)))
    if (!reply.ok) return reply
    const data = reply.data.find((item) => isSame(travelRequests.idOf(item), id))
    if (data || page === MOST_PAGES || !hasMoreAfter(reply)) return { ...reply, data }
  }
}
