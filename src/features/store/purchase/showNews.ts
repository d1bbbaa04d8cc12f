import { open } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { tabOf } from '../StoreProduct'
import { noteRead } from './keptPurchases'
import type { Purchase } from './Purchase'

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
