import type { Dispatch, SetStateAction } from 'react'

import type { Id } from '../api/byValue'
import { recordsChanged } from '../api/recordChanges'
import { isUnsent, notSent, type Reply } from '../api/reply'
import { useCall } from '../api/useCall'
import type { PagedListState } from '../api/usePagedList'
import { useBackButton } from '../platform/useBackButton'
import { t } from '../texts/translator'
import { confirm, notify, notifyFailure } from '../ui/dialogs'
import type { ListedRequest, ListEvent, RequestFeature } from './RequestFeature'
import { type RequestListContext, type RequestModule, scopeQuery } from './RequestListContext'

interface Ticks<Item> {
  /** The routing identifiers in the order of ticking; null while the list is an ordinary one. */
  ticked: Id[] | null
  setTicked: Dispatch<SetStateAction<Id[] | null>>
  list: PagedListState<Item>
  log: (event: ListEvent) => void
}

/** Approves the requests that are ticked in a list, all at once. The phone's back button ends the ticking. */
export function useBulkApproval<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  { bulk, controller }: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
  { ticked, setTicked, list, log }: Ticks<Item>,
) {
  const { busy, call, track } = useCall()

  /** Nobody approves what they haven't seen: what has changed is no longer ticked. */
  async function send(api: Bulk, ids: Id[], seen: Item[]): Promise<Reply> {
    const changed = (await list.findChanged(seen)).map((item) => item.company_approval_routing_request_id)
    if (changed.length > 0) {
      setTicked((now) => now && now.filter((id) => !changed.includes(id)))
      return notSent(t('common.has_changed'))
    }
    const body = { company_approval_routing_request_ids: ids, queryString: scopeQuery(context, '') }
    return call(controller, api, body)
  }

  async function approve() {
    if (!bulk || !ticked) return
    log('approveSelected')
    const seen = list.shown.filter(({ company_approval_routing_request_id: id }) => id && ticked.includes(id))
    const isSure = await confirm(t(bulk.question, { count: ticked.length }), { note: bulk.note?.(seen) })
    if (!isSure) return log('cancelBulk')
    log('confirmBulk')
    const reply = await track(send(bulk.api, ticked, seen))
    if (isUnsent(reply)) return notify('', reply.message)
    // Also without a plain success some may have been approved: the list shows which ones still wait.
    setTicked(null)
    list.reload()
    recordsChanged()
    if (reply.ok) {
      // Somebody else may have decided on them meanwhile.
      const count = Number(reply.body.total_approved ?? ticked.length)
      await notify(t(count > 0 ? 'common.success' : 'common.oops'), t(bulk.success, { count }))
    } else await notifyFailure(reply, '', t('common.check_list'))
  }

  function leave() {
    log('leaveBulk')
    setTicked(null)
    list.reload()
  }
  useBackButton(ticked ? leave : undefined)

  return {
    busy,
    approve: () => void approve(),
    start() {
      log('startBulk')
      setTicked([])
      // What a load under way brings would move the rows while they are being ticked.
      if (list.loading) list.reload()
    },
    leave,
  }
}
