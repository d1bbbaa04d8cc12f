import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'
import { AppState } from 'react-native'

import { useCall } from '../../api/useCall'
import { onStackChange, stack } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { toast } from '../../ui/toast'
import { askStore, purchasesOf, useBuyer } from './purchases'

/** Has the store hand over what is paid whenever the user signs in or comes back to the application. */
export default function OwedPurchases() {
  const { call } = useCall()
  const buyer = useBuyer()
  const isSignedIn = useSyncExternalStore(onStackChange, () => stack().includes('navigationBar'))

  const ask = useEffectEvent(async () => {
    const known = isSignedIn ? await purchasesOf(buyer) : []
    for (const one of known.filter(({ state }) => state === 'paid')) {
      void askStore(call, one).then(({ state, item }) => {
        // The home of the store shows more of it, now or when the user comes there.
        if (state === 'delivered' && !stack().includes('StoreCategoryContainer'))
          toast.show(`${item.title}: ${t('store.payment.success.title')}`)
      })
    }
  })
  useEffect(() => void ask(), [isSignedIn])
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void ask()
    })
    return () => subscription.remove()
  }, [])

  return null
}
