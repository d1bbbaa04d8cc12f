import { type Id, isSame } from '../../../api/byValue'
import { list } from '../../../api/readers'
import { bugsnagNotify } from '../../../platform/crashReports'
import { storage } from '../../../platform/storage'
import { afterEvent, isKept, isSamePurchase, type Purchase, type PurchaseEvent, storePurchase } from './Purchase'

declare module '../../../platform/storage' {
  interface StoredValues {
    unfinished_purchases: Purchase[]
  }
}

const keptOf = (stored: unknown): Purchase[] => list(storePurchase)(stored).filter(isKept)

const change = (next: (kept: Purchase[]) => Purchase[]): Promise<void> =>
  storage
    .change('unfinished_purchases', (stored) => next(keptOf(stored)).filter(isKept))
    // The purchase itself goes on.
    .catch(bugsnagNotify)

/** The purchases that somebody has made on this device, or may have made, without having seen how they ended. */
export async function purchasesOf(buyer: Id): Promise<Purchase[]> {
  return keptOf(await storage.get('unfinished_purchases')).filter((one) => isSame(one.buyer, buyer))
}

/** Keeps a purchase on the device, whatever happens to the application or its user, until the buyer knows how it ended. */
export const keep = (purchase: Purchase): Promise<void> =>
  // Another tab may have heard more of a purchase that is looked at again.
  change((kept) => (kept.some((one) => isSamePurchase(one, purchase)) ? kept : [...kept, purchase]))

/** Writes down what has happened to a purchase, and yields the purchase after that: another screen may have known more. */
export async function report(purchase: Purchase, event: PurchaseEvent, facts?: Partial<Purchase>): Promise<Purchase> {
  let next = afterEvent(purchase, event, facts)
  await change((kept) => {
    const known = kept.find((one) => isSamePurchase(one, purchase))
    if (known) next = afterEvent(known, event, facts)
    return [...kept.filter((one) => one !== known), next]
  })
  return next
}

/**
 * Writes down that the buyer has read how a purchase stands. If it stands otherwise by now, they have yet to hear of
 * that.
 */
export const noteRead = (purchase: Purchase): Promise<void> =>
  change((kept) =>
    kept.map((one) => (isSamePurchase(one, purchase) && one.state === purchase.state ? afterEvent(one, 'read') : one)),
  )
