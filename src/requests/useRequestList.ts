import { useEffect, useState } from 'react'

import type { Id } from '../api/byValue'
import { list as listOf } from '../api/readers'
import { useRecordChanges } from '../api/recordChanges'
import { as } from '../api/reply'
import { useCall } from '../api/useCall'
import { usePagedList } from '../api/usePagedList'
import { firebaseLogEvent } from '../platform/analytics'
import { catchSecondTap } from '../platform/taps'
import { t } from '../texts/translator'
import { RequestStatus } from '../ui/requestStatus'
import { useHeaderSearch } from '../ui/useHeaderSearch'
import { useSettledText } from '../ui/useSettledText'
import type { DateRange } from './DateRangeModal'
import { isWanted, listQuery } from './listQuery'
import type { ListedRequest, ListEvent, RequestFeature } from './RequestFeature'
import { isTeam, type RequestListContext, type RequestModule } from './RequestListContext'
import type { RequestSummaryLine } from './RequestListRow'
import { useBulkApproval } from './useBulkApproval'

/** The requests of a list, what the user wants to see of them, and which are ticked. A screen draws it as it likes. */
export function useRequestList<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  feature: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
) {
  const { call } = useCall()
  const [status, setStatus] = useState<number | null>(null)
  const [dates, setDates] = useState<DateRange | null>(null)
  const [isChoosingDates, setIsChoosingDates] = useState(false)
  /** The routing identifiers in the order of ticking; null while the list is an ordinary one. */
  const [chosen, setChosen] = useState<Id[] | null>(null)
  const filters = feature.filters()

  function log(event: ListEvent) {
    const filter = filters.find(({ value }) => value === status)?.label ?? ''
    const name = feature.events(context, filter.toLowerCase().replaceAll(' ', '_'))[event]
    if (name) firebaseLogEvent(name)
  }

  const search = useHeaderSearch({ onOpen: () => log('search') })
  const searched = useSettledText(search.text)
  // What can be approved is pending. Under "All" it may lie many pages down.
  const selection = { status: status ?? (chosen && RequestStatus.pending), dates, search: searched }
  const queryOf = (page: number) => listQuery(feature, context, selection, page)
  const list = usePagedList<Item>({
    query: queryOf(1),
    load(page) {
      log('filter')
      return call(feature.controller, context.api, { queryString: queryOf(page) }).then(as(listOf(feature.item)))
    },
    // A request may be there twice: for two managers who decide one after the other, or for one whose turn comes again.
    keyOf: (item) =>
      [feature.idOf(item), item.company_approval_routing_request_id, item.manager?.employment_info_id].join(),
    shows: (item) => (chosen ? item.is_editable : isWanted(feature, context, selection, item)),
  })

  // Rows must not move while they are being ticked. They are looked up before they are approved.
  useRecordChanges((by) => {
    if (!chosen) list.update(by)
  })

  // Only what is listed stays ticked: nobody should approve what they can't see.
  const listed = new Set(chosen && list.shown.map((item) => item.company_approval_routing_request_id))
  const ticked = chosen && chosen.filter((id) => listed.has(id))
  if (ticked && ticked.length < chosen.length && !list.loading && !list.failed) setChosen(ticked)

  // Other buttons come where the user has tapped: in the header, and below the list with the first tick. So do rows.
  const hasRows = list.page > 0
  useEffect(catchSecondTap, [ticked?.length, hasRows])

  function toggle({ company_approval_routing_request_id: id }: Item) {
    if (id) setChosen((ids) => (ids?.includes(id) ? ids.filter((other) => other !== id) : [...(ids ?? []), id]))
  }

  function openSummary(item: Item) {
    log('openRequest')
    feature.open(item, context.all_team_request ? { ...context, manager_details: item.manager } : context, dates)
  }

  return {
    list,
    filters,
    status,
    setStatus,
    search,
    dates,
    isChoosingDates,
    openDates() {
      log('openDates')
      setIsChoosingDates(true)
    },
    /** Null when the user thinks better of it; the range so far then stays. */
    answerDates(range: DateRange | null) {
      setIsChoosingDates(false)
      if (range) setDates(range)
      else log('cancelDates')
    },
    clearDates() {
      log('clearDates')
      setDates(null)
      catchSecondTap()
    },
    ticked,
    isTicked: ({ company_approval_routing_request_id: id }: Item) => Boolean(id && ticked?.includes(id)),
    bulk: useBulkApproval(feature, context, { ticked, setTicked: setChosen, list, log }),
    rowOf: (item: Item): RequestSummaryLine => ({
      ...feature.toRow(item, context),
      managerName: isTeam(context) && item.manager ? `${t('common.manager')}: ${item.manager.name}` : undefined,
    }),
    /** Ticks a request or opens its summary. */
    press: ticked ? toggle : openSummary,
    log,
  }
}

export type RequestListState<Item extends ListedRequest> = ReturnType<
  typeof useRequestList<RequestModule, Item, string>
>
