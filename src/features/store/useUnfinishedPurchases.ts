import { useEffect, useEffectEvent, useRef, useState } from 'react'

import type { Id } from '../../api/byValue'
import { textFrom } from '../../api/replyShapes'
import { useCall } from '../../api/useCall'
import { open, useIsOnTop } from '../../platform/navigation'
import { notify } from '../../ui/dialogs'
import { finishPurchase, tabOf, unfinishedOf } from './unfinishedPurchases'

/**
 * Has the server hand over what was paid for without a proper answer, whenever the user comes to the home of the store.
 * How it went is told there, one purchase after the other.
 */
export function useUnfinishedPurchases(buyer: Id): void {
  const { call } = useCall()
  const isOnTop = useIsOnTop()
  const isRunning = useRef(false)
  const [news, setNews] = useState<(() => void)[]>([])

  const finishAll = useEffectEvent(async () => {
    if (isRunning.current) return
    isRunning.current = true
    for (const purchase of await unfinishedOf(buyer)) {
      const { item, isRefused } = purchase
      const reply = await finishPurchase(call, buyer, purchase, true)
      const tell = reply.ok
        ? () => open('StoreSuccessContainer', { item, transaction: reply.data })
        : async () => {
            await notify(reply.message, textFrom(reply.body?.messageDesc))
            open('StoreTransactionContainer', { screen: tabOf(item) })
          }
      if (reply.ok || (reply.isInList && !isRefused)) setNews((before) => [...before, () => void tell()])
    }
    isRunning.current = false
  })
  useEffect(() => {
    if (isOnTop) void finishAll()
  }, [isOnTop])

  const [first] = news
  useEffect(() => {
    if (!isOnTop || !first) return
    setNews((before) => before.slice(1))
    first()
  }, [isOnTop, first])
}
