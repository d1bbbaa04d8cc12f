import { useEffect, useEffectEvent } from 'react'

import { useCall } from '../../api/useCall'
import { open, useIsOnTop, useScene } from '../../platform/navigation'
import { onReturn } from '../../platform/onReturn'
import { isNews } from './Purchase'
import { askStore, purchasesOf, useBuyer } from './purchases'

/**
 * Has the store hand over what it owes whenever the user comes to its home, from wherever. What has become of it is told
 * there, one purchase at each visit. Returns what does the same at once.
 */
export function usePurchaseNews(): () => void {
  const scene = useScene()
  const { call } = useCall()
  const buyer = useBuyer()
  const isOnTop = useIsOnTop()

  async function tell(): Promise<void> {
    for (const one of await purchasesOf(buyer)) {
      void askStore(call, one).then((purchase) => {
        // Whoever has gone on hears of it when they come back.
        if (isNews(purchase) && scene.isOnTop()) open('StoreSuccessContainer', { purchase })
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
