import type { Id } from '../api/byValue'
import { recordsChanged } from '../api/recordChanges'
import { isUnsent } from '../api/reply'
import { useCall } from '../api/useCall'
import { useBackButton } from '../platform/useBackButton'
import { t } from '../texts/translator'
import { confirm, notify, notifyFailure } from '../ui/dialogs'
import type { ListedRequest, ListEvent, RequestFeature } from './RequestFeature'
import { type RequestListContext, type RequestModule, scopeQuery } from './RequestListContext'

interface Ticks {
  /** The routing identifiers in the order of ticking; null while the list is an ordinary one. */
  ticked: Id[] | null
  setTicked: (ids: Id[] | null) => void
  reload: () => void
  log: (event: ListEvent) => void
}

/** Approves the requests that are ticked in a list, all at once. The phone's back button ends the ticking. */
export function useBulkApproval<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  { bulk, controller }: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
  { ticked, setTicked, reload, log }: Ticks,
) {
  const { busy, call } = useCall()

  async function approve(items: Item[]) {
    if (!bulk || !ticked) return
    log('approveSelected')
    if (!(await confirm(t(bulk.question, { count: ticked.length }), { note: bulk.note?.(items) })))
      return log('cancelBulk')
    log('confirmBulk')
    const body = { company_approval_routing_request_ids: ticked, queryString: scopeQuery(context, '') }
    const reply = await call(controller, bulk.api, body)
    if (isUnsent(reply)) return notify('', reply.message)
    // Also without a plain success some may have been approved: the list shows which ones still wait.
    setTicked(null)
    reload()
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
    reload()
  }
  useBackButton(ticked ? leave : undefined)

  return {
    busy,
    approve: (items: Item[]) => void approve(items),
    start() {
      log('startBulk')
      setTicked([])
    },
    leave,
  }
}
