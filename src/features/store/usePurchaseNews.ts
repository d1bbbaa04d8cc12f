import { useEffect, useEffectEvent } from 'react'

import { useCall } from '../../api/useCall'
import { open, useIsOnTop, useScene } from '../../platform/navigation'
import { onReturn } from '../../platform/onReturn'
import { usePerson } from '../../reducers/usePerson'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { isNews, type Purchase } from './Purchase'
import { askStore, noteRead, purchasesOf } from './purchases'
import { tabOf } from './StoreProduct'

/** Tells the buyer why the store doesn't hand over what it was asked for once more. */
export async function tellRefusal(purchase: Purchase): Promise<void> {
  const { item, reason, details } = purchase
  await notify(reason ?? t('common.please_retry'), [item.title, details].filter(Boolean).join('\n'))
  await noteRead(purchase)
}

/** Shows what has become of a purchase since the buyer has left it. */
export function showNews(purchase: Purchase): void {
  if (purchase.state === 'delivered') return open('StoreSuccessContainer', { purchase })
  // It may have been bought unheard, and be refused for that.
  open('StoreTransactionContainer', { screen: tabOf(purchase.item), isLook: true })
  void tellRefusal(purchase)
}

/**
 * Has the store hand over what it owes whenever the user comes to its home, from wherever. What has become of it is told
 * there, one purchase at each visit. Returns what does the same at once.
 */
export function usePurchaseNews(): () => void {
  const scene = useScene()
  const { call } = useCall()
  const { id: buyer } = usePerson()
  const isOnTop = useIsOnTop()

  async function tell(): Promise<void> {
    for (const one of await purchasesOf(buyer)) {
      void askStore(call, one).then((purchase) => {
        // Whoever has gone on hears of it when they come back.
        if (isNews(purchase) && scene.isOnTop()) showNews(purchase)
      })
    }
  }

  const comeBack = useEffectEvent(() => {
    if (isOnTop) void tell()
  })
  useEffect(() => comeBack(), [isOnTop])
  useEffect(() => onReturn(comeBack), [])

  return () => void tell()
}
