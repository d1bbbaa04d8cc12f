import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'

import { useCall } from '../../api/useCall'
import { isCurrent, onStackChange, open, stack } from '../../platform/navigation'
import { onReturn } from '../../platform/onReturn'
import { t } from '../../texts/translator'
import { toast } from '../../ui/toast'
import { isInTheWay, isNews } from './Purchase'
import { askStore, purchasesOf, useBuyer } from './purchases'

/** Has the store hand over what is paid whenever the user signs in or comes back to the application. */
export default function OwedPurchases() {
  const { call } = useCall()
  const buyer = useBuyer()
  const isSignedIn = useSyncExternalStore(onStackChange, () => stack().includes('navigationBar'))

  const ask = useEffectEvent(async () => {
    if (!isSignedIn) return
    for (const one of (await purchasesOf(buyer)).filter(isInTheWay)) {
      void askStore(call, one).then((purchase) => {
        // It had ended before, but the user may have had to sign in again just then.
        if (isNews(one) && isCurrent('navigationBar')) open('StoreSuccessContainer', { purchase })
        // The home of the store shows more of it, now or when the user comes there.
        else if (
          purchase.state === 'delivered' &&
          one.state !== 'delivered' &&
          !stack().includes('StoreCategoryContainer')
        )
          toast.show(`${purchase.item.title}: ${t('store.payment.success.title')}`)
      })
    }
  })
  useEffect(() => void ask(), [isSignedIn])
  useEffect(() => onReturn(ask), [])

  return null
}
