import type { DateRange } from './DateRangeModal'
import type { ListedRequest, RequestFeature } from './RequestFeature'
import { isTeam, type RequestListContext, type RequestModule, scopeQuery } from './RequestListContext'

/** Which requests of a list the user wants to see. */
interface Selection {
  /** The chosen status; null for all. */
  status: number | null
  dates: DateRange | null
  search: string
}

/** What the server is asked for. */
export function listQuery<Module extends RequestModule>(
  {
    extraQuery,
    statusesUnder,
    searchKey,
  }: Pick<RequestFeature<Module, ListedRequest>, 'extraQuery' | 'statusesUnder' | 'searchKey'>,
  context: RequestListContext<Module>,
  { status, dates, search }: Selection,
  page: number,
): string {
  const statuses = (status !== null && statusesUnder?.(status)) || []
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

/**
 * Whether a request that has come is to be shown. What the server has chosen of a team's requests stands: it knows their
 * cancellations, and the names and e-mail addresses of who asks.
 */
export function isWanted<Module extends RequestModule, Item extends ListedRequest>(
  feature: Pick<RequestFeature<Module, Item>, 'statusesUnder' | 'statusOf' | 'searchKey' | 'textsOf'>,
  context: RequestListContext<Module>,
  { status, search }: Selection,
  item: Item,
): boolean {
  const { statusesUnder, statusOf, searchKey, textsOf } = feature
  const isChosen = isTeam(context)
  const key = search.trim().toUpperCase()
  return (
    (status === null || !statusOf || (isChosen && statusesUnder !== undefined) || statusOf(item) === status) &&
    (!key ||
      !textsOf ||
      (isChosen && searchKey !== undefined) ||
      textsOf(item).some((text) => text.toUpperCase().includes(key)))
  )
}
