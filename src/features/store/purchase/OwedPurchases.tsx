import { useEffect, useEffectEvent, useSyncExternalStore } from 'react'

import { useCall } from '../../../api/useCall'
import { isCurrent, isSignedIn, onStackChange, stack } from '../../../platform/navigation'
import { onReturn } from '../../../platform/onReturn'
import { usePerson } from '../../../reducers/usePerson'
import { t } from '../../../texts/translator'
import { toast } from '../../../ui/toast'
import { askStore } from './askStore'
import { purchasesOf } from './keptPurchases'
import { isInTheWay, isNews, type Purchase } from './Purchase'
import { showNews } from './showNews'

function tell(purchase: Purchase, before: Purchase): void {
  // It had ended before, but the user may have had to sign in again just then.
  if (isNews(before) && isCurrent('navigationBar')) return showNews(purchase)
  const isNew = purchase.state === 'delivered' && before.state !== 'delivered'
  // The home of the store shows more of it, now or when the user comes there.
  if (isNew && !stack().includes('StoreCategoryContainer'))
    toast.show(`${purchase.item.title}: ${t('store.payment.success.title')}`)
}

/** Has the store hand over what is paid whenever the user signs in or comes back to the application. */
export default function OwedPurchases() {
  const { call } = useCall()
  const { id: buyer } = usePerson()
  const isPresent = useSyncExternalStore(onStackChange, isSignedIn)

  const ask = useEffectEvent(async () => {
    if (!isPresent) return
    for (const known of (await purchasesOf(buyer)).filter(isInTheWay)) {
      void askStore(call, known).then((purchase) => tell(purchase, known))
    }
  })
  useEffect(() => void ask(), [isPresent])
  useEffect(() => onReturn(ask), [])

  return null
}
