import { useEffect, useEffectEvent } from 'react'

import { useCall } from '../../../api/useCall'
import { useIsOnTop, useScene } from '../../../platform/navigation'
import { onReturn } from '../../../platform/onReturn'
import { usePerson } from '../../../reducers/usePerson'
import { askStore } from './askStore'
import { purchasesOf } from './keptPurchases'
import { isNews } from './Purchase'
import { showNews } from './showNews'

/**
 * For the store's home: whenever the user comes there, the store is asked for what it owes, and the user is shown what has
 * become of a purchase, one at each visit. The function that comes back does the same at once.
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
