import type { DateRange } from './DateRangeModal'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import { type RequestListContext, type RequestModule, scopeQuery } from './RequestListContext'

/** Which requests of a list the user wants to see. */
export interface Selection {
  /** The chosen status; null for all. */
  status: number | null
  dates: DateRange | null
  search: string
}

/** What the server is asked for. */
export function listQuery<Module extends RequestModule>(
  {
    extraQuery,
    alsoUnder,
    searchKey,
  }: Pick<RequestFeature<Module, ListedRequest>, 'extraQuery' | 'alsoUnder' | 'searchKey'>,
  context: RequestListContext<Module>,
  { status, dates, search }: Selection,
  page: number,
): string {
  const statuses = status === null ? [] : [status, ...(alsoUnder?.[status] ?? [])]
  return [
    scopeQuery(context),
    extraQuery?.(context),
    dates && `&from_date=${dates.startDate}&to_date=${dates.endDate}`,
    page > 1 && `&page=${page}`,
    ...statuses.map((each) => `&status[]=${each}`),
    searchKey && search && `&${searchKey}=${encodeURIComponent(search)}`,
  ]
    .filter(Boolean)
    .join('')
}

/** The loaded requests that are to be shown. The server has already searched a team's; it also knows names and e-mails. */
export function matchingRequests<Module extends RequestModule, Item extends ListedRequest>(
  { belongsUnder, searchKey, textsOf }: Pick<RequestFeature<Module, Item>, 'belongsUnder' | 'searchKey' | 'textsOf'>,
  { request_type_id }: RequestListContext<Module>,
  { status, search }: Selection,
  items: Item[],
): Item[] {
  const isTeam = request_type_id === 2
  const key = isTeam && searchKey ? '' : search.trim().toUpperCase()
  return items.filter(
    (item) =>
      (isTeam || status === null || !belongsUnder || belongsUnder(item, status)) &&
      (!key || textsOf(item).some((text) => text?.toUpperCase().includes(key))),
  )
}
