/*
 * Looks for one trip's row by asking for the first page of its list and comparing ids there, at
 * most twice: with the trip's code as the search, then with none. The last reply is handed back,
 * so an ok one with undefined data means that the trip wasn't on that page.
 */
import { travelActionExecute } from '../../../actions/travel'
import { type Id, isSame } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { as, atHand, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { listQuery } from '../../../requests/listQuery'
import type { RequestListContext } from '../../../requests/RequestListContext'
import { type TravelRequestItem, travelRequestItem, travelRequests } from './travelRequests'

/** What its list says of a trip. A search may find it by its code; else it is looked for among the latest. */
export async function findListed(
  call: Call,
  context: RequestListContext<'travels'>,
  id: Id,
  code: string,
): Promise<Reply<TravelRequestItem | undefined>> {
  let reply: Reply<TravelRequestItem | undefined> = atHand(undefined)
  for (const search of [code, '']) {
    const queryString = listQuery(travelRequests, context, { status: null, dates: null, search }, 1)
    const page = await call(travelActionExecute, context.api, { queryString }).then(as(list(travelRequestItem)))
    reply = page.ok ? { ...page, data: page.data.find((item) => isSame(travelRequests.idOf(item), id)) } : page
    // Stops at a hit, or at a failure without a body. A page that lacks the trip, or a failure
    // that has a body, leads on to the next search.
    if (reply.ok ? reply.data : !reply.body) break
  }
  return reply
}
