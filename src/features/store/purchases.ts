import { servicesActionExecute } from '../../actions/services'
import { type Id, isSame } from '../../api/byValue'
import { list, text } from '../../api/readers'
import { recordsMayHaveChanged } from '../../api/recordChanges'
import { rememberSession } from '../../api/session'
import type { Call } from '../../api/useCall'
import { bugsnagNotify } from '../../platform/crashReports'
import { storage } from '../../platform/storage'
import {
  follow,
  isInTheWay,
  isKept,
  isOwed,
  isRefusal,
  isSameOrder,
  isSamePurchase,
  type Purchase,
  type PurchaseEvent,
  receiptOf,
  storePurchase,
} from './Purchase'

declare module '../../platform/storage' {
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

/** What somebody has bought on this device, or may have, without having seen how it ended. */
export async function purchasesOf(buyer: Id): Promise<Purchase[]> {
  return keptOf(await storage.get('unfinished_purchases')).filter((one) => isSame(one.buyer, buyer))
}

/** Keeps a purchase on the device, whatever happens to the application or its user, until the buyer knows how it ended. */
export const keep = (purchase: Purchase): Promise<void> =>
  // Another tab may have heard more of one that is looked at again.
  change((kept) => (kept.some((one) => isSamePurchase(one, purchase)) ? kept : [...kept, purchase]))

/** Says what has happened to a purchase. Yields what has become of it: another screen may know more. */
export async function report(purchase: Purchase, event: PurchaseEvent, facts?: Partial<Purchase>): Promise<Purchase> {
  let next = follow(purchase, event, facts)
  await change((kept) => {
    const known = kept.find((one) => isSamePurchase(one, purchase))
    if (known) next = follow(known, event, facts)
    return [...kept.filter((one) => one !== known), next]
  })
  return next
}

/** Says that the buyer has read how a purchase stands. Where it stands otherwise by now, they are yet to hear of that. */
export const noteRead = (purchase: Purchase): Promise<void> =>
  change((kept) =>
    kept.map((one) => (isSamePurchase(one, purchase) && one.state === purchase.state ? follow(one, 'read') : one)),
  )

async function ask(call: Call, purchase: Purchase): Promise<Purchase> {
  const { item, referenceId } = purchase
  const reply = await call(servicesActionExecute, 'post_purchase', { productId: String(item.id), referenceId })
  recordsMayHaveChanged(reply)
  if (reply.ok) return report(purchase, 'delivered', receiptOf(reply.data, purchase))
  if (!isRefusal(reply)) return purchase
  const { isInList, messageDesc } = reply.body ?? {}
  // Only the store itself says why in words that can stand alone.
  const [reason, details] = isInList ? [reply.message, text(messageDesc)] : [undefined, reply.message]
  return report(purchase, 'refused', { reason, details })
}

/** By payment: what the store is being asked for. */
const asked = new Map<Id, { goesOn: () => boolean; outcome: Promise<Purchase> }>()

/** Has the store hand over what it owes. Several screens may ask for the same purchase; the store hears of it once. */
export async function askStore(call: Call, purchase: Purchase): Promise<Purchase> {
  if (!isOwed(purchase)) return purchase
  const { referenceId } = purchase
  const known = asked.get(referenceId)
  if (known?.goesOn()) return known.outcome
  const outcome = ask(call, purchase).finally(() => asked.delete(referenceId))
  asked.set(referenceId, { goesOn: rememberSession(), outcome })
  return outcome
}

/** The same order of before, where the buyer may have paid for it. The store is asked for it first. */
export async function findEarlier(call: Call, order: Purchase): Promise<Purchase | undefined> {
  const earlier = (await purchasesOf(order.buyer)).filter((one) => isSameOrder(one, order) && isInTheWay(one))
  const known = await Promise.all(earlier.map((one) => askStore(call, one)))
  // A page that was left may have taken nothing.
  return known.find(({ state }) => state === 'delivered') ?? known.findLast(isOwed) ?? known.at(-1)
}
