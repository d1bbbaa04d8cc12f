import { servicesActionExecute } from '../../../actions/services'
import type { Id } from '../../../api/byValue'
import { text } from '../../../api/readers'
import { recordsMayHaveChanged } from '../../../api/recordChanges'
import { rememberSession } from '../../../api/session'
import type { Call } from '../../../api/useCall'
import { purchasesOf, report } from './keptPurchases'
import { isInTheWay, isOwed, isRefusal, isSameOrder, type Purchase, receiptOf } from './Purchase'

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

/** The purchases that the store is being asked for, by the reference of their payment. */
const asked = new Map<Id, { isSameUser: () => boolean; answer: Promise<Purchase> }>()

/**
 * Has the store hand over a purchase that is paid, and yields how the purchase stands then. Several screens may ask for the
 * same one; the store hears of it once.
 */
export async function askStore(call: Call, purchase: Purchase): Promise<Purchase> {
  if (!isOwed(purchase)) return purchase
  const { referenceId } = purchase
  const known = asked.get(referenceId)
  if (known?.isSameUser()) return known.answer
  const answer = ask(call, purchase).finally(() => asked.delete(referenceId))
  asked.set(referenceId, { isSameUser: rememberSession(), answer })
  return answer
}

/**
 * Finds an earlier purchase of the same, which the buyer may have paid already. The store is asked first to hand over what
 * it owes of them.
 */
export async function findEarlier(call: Call, order: Purchase): Promise<Purchase | undefined> {
  const earlier = (await purchasesOf(order.buyer)).filter((one) => isSameOrder(one, order) && isInTheWay(one))
  const known = await Promise.all(earlier.map((one) => askStore(call, one)))
  // A page that was left may have taken nothing.
  return known.find(({ state }) => state === 'delivered') ?? known.findLast(isOwed) ?? known.at(-1)
}
