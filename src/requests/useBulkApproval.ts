import { useState } from 'react'

import { useCall } from '../api/useCall'
import { t } from '../texts/translator'
import { confirm, notify } from '../ui/dialogs'
import type { Id, ListedRequest, ListEvent, RequestFeature } from './RequestFeature'
import { type RequestListContext, type RequestModule, scopeQuery } from './RequestListContext'

/** Lets an approver tick several requests of a list and approve them at once. */
export function useBulkApproval<Module extends RequestModule, Item extends ListedRequest, Bulk extends string>(
  { bulk, controller }: RequestFeature<Module, Item, Bulk>,
  context: RequestListContext<Module>,
  log: (event: ListEvent) => void,
  reload: () => void,
) {
  const { busy, call } = useCall()
  /** In the order of ticking; null while the list is an ordinary one. */
  const [ticked, setTicked] = useState<Id[] | null>(null)

  async function approve() {
    if (!bulk || !ticked) return
    log('approveSelected')
    if (!(await confirm(t(bulk.question, { count: ticked.length })))) return log('cancelBulk')
    log('confirmBulk')
    const body = { company_approval_routing_request_ids: ticked, queryString: scopeQuery(context, '') }
    const reply = await call(controller, bulk.api, body)
    setTicked(null)
    if (reply.ok) await notify(t('common.success'), t(bulk.success, { count: Number(reply.body.total_approved) }))
    else await notify('', reply.message)
    reload()
  }

  return {
    busy,
    ticked,
    approve,
    start() {
      log('startBulk')
      setTicked([])
    },
    toggle({ company_approval_routing_request_id: id }: Item) {
      if (id) setTicked((ids) => (ids?.includes(id) ? ids.filter((other) => other !== id) : [...(ids ?? []), id]))
    },
    leave() {
      log('leaveBulk')
      setTicked(null)
      reload()
    },
  }
}
