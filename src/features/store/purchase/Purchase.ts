import { isSame } from '../../../api/byValue'
import { flag, id, maybe, number, oneOf, type Read, record, text, type ValueOf } from '../../../api/readers'
import type { Reply } from '../../../api/reply'
import { boughtProduct, storeTransaction } from '../StoreProduct'

const purchaseState = oneOf(
  // The store has yet to hand over what is paid.
  'paid',
  // The payment page is open, or was left before it said how the payment ended.
  'open',
  // The payment page has said that nothing was paid.
  'declined',
  // The store refuses to hand over what is paid, and the buyer is yet to read why.
  'refused',
  // The buyer has read why the store refuses. It may still change its mind.
  'stuck',
  // The buyer is yet to see what the store has handed over.
  'delivered',
  // Nobody has to know of it any more.
  'settled',
)
type PurchaseState = ValueOf<typeof purchaseState>

const fields = record({
  state: purchaseState,
  /** In milliseconds. This time tells purchases apart; older versions kept only what was paid, and without the time. */
  begunAt: number,
  /** Their sign-in name may be another one next time. */
  buyer: id,
  item: boughtProduct,
  /** Where credit goes. */
  account: text,
  /** "1000.00" */
  originalAmount: text,
  discountedAmount: text,
  /** The address of the payment page. */
  page: text,
  /** The reference of the payment. The server sells once for each, however often it is asked. */
  referenceId: id,
  /** Why the store refuses to hand the purchase over. */
  reason: maybe(text),
  details: maybe(text),
  /** The store's own identifier of the purchase, if the store has given it. */
  transactionId: maybe(id),
  hasCode: maybe(flag),
})

/**
 * An order that is being paid, until the buyer has seen how it ended. `usePayment` takes the money, `askStore` has the store
 * hand over what is paid, and `showNews` tells what became of it while the buyer was elsewhere. All the time the device
 * keeps the purchase (`keptPurchases`), so that no money is lost when the application ends.
 */
export type Purchase = ValueOf<typeof fields>
export const storePurchase: Read<Purchase> = (value) => {
  const { isRefused, ...known } = record({ isRefused: flag })(value)
  return fields(isRefused ? { ...known, state: 'stuck' } : known)
}

type Order = Pick<Purchase, 'buyer' | 'item' | 'account' | 'originalAmount' | 'discountedAmount'>

/** The purchase that begins with an order, before anything is paid. */
export const beginPurchase = (order: Order): Purchase => {
  const { id, title, image, subcategory, isEtu, isDynamicAmount } = order.item
  const item = { id, title, image, subcategory, isEtu, isDynamicAmount }
  return { ...order, item, state: 'open', begunAt: Date.now(), page: '', referenceId: '' }
}

/** What can happen to a purchase. */
export type PurchaseEvent = 'declined' | 'paid' | 'refused' | 'delivered' | 'read'

const NEXT: Record<PurchaseState, Partial<Record<PurchaseEvent, PurchaseState>>> = {
  open: { declined: 'declined', paid: 'paid' },
  // A payment may succeed right after it has failed.
  declined: { paid: 'paid' },
  paid: { refused: 'refused', delivered: 'delivered' },
  // The store may give another reason by now.
  refused: { refused: 'refused', delivered: 'delivered', read: 'stuck' },
  stuck: { refused: 'stuck', delivered: 'delivered' },
  delivered: { read: 'settled' },
  settled: {},
}

/** The purchase after an event, with the facts that came with it; the same purchase where the event changes nothing. */
export function afterEvent(purchase: Purchase, event: PurchaseEvent, facts?: Partial<Purchase>): Purchase {
  const state = NEXT[purchase.state][event]
  return state ? { ...purchase, ...facts, state } : purchase
}

/** Whether the store owes a purchase to the buyer. */
export const isOwed = ({ state }: Purchase): boolean => ['paid', 'refused', 'stuck'].includes(state)

/** Whether the buyer has yet to hear what the store has done. */
export const isNews = ({ state }: Purchase): boolean => ['refused', 'delivered'].includes(state)

export const isSamePurchase = (one: Purchase, other: Purchase): boolean =>
  isSame(one.begunAt ?? one.referenceId, other.begunAt ?? other.referenceId)

/** People write one number with blanks, dashes and the country's code, or without. */
const bareAccount = ({ account }: Purchase) =>
  account
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '')
    .replace(/^(60|0)(?=1)/, '')

/** A price that the store has changed meanwhile makes no other order; an amount that the buyer has chosen does. */
export const isSameOrder = (one: Purchase, other: Purchase): boolean =>
  isSame(one.buyer, other.buyer) &&
  isSame(one.item.id, other.item.id) &&
  (!one.item.isDynamicAmount || one.originalAmount === other.originalAmount) &&
  bareAccount(one) === bareAccount(other)

const WEEK = 7 * 24 * 60 * 60 * 1000
const isRecent = ({ begunAt = 0 }: Purchase) => Date.now() - begunAt < WEEK

/** Whether the device keeps a purchase any longer. A page that was left a week ago has hardly taken any money. */
export const isKept = (purchase: Purchase): boolean =>
  !['declined', 'settled'].includes(purchase.state) && (purchase.state !== 'open' || isRecent(purchase))

/** Whether the buyer looks at a purchase before they pay for the same again. Nobody is reminded of a refusal for ever. */
export const isInTheWay = (purchase: Purchase): boolean => purchase.state !== 'stuck' || isRecent(purchase)

/** Statuses with which a server says that asking again won't help. */
const FINAL = [400, 404, 409, 410, 422]

/** Whether the store has refused what it was asked for. An error of the server says nothing of that, nor does silence. */
export function isRefusal({ body }: Reply): boolean {
  const { isInList, status = 500 } = body ?? {}
  return isInList ? status < 500 : FINAL.includes(status)
}

/** What the server says of something bought; where it says too little, what the application knows itself. */
export function receiptOf(data: unknown, known: Purchase): Partial<Purchase> {
  const { id, pin, originalAmount, discountedAmount } = storeTransaction(data)
  return {
    transactionId: id,
    hasCode: Boolean(pin),
    originalAmount: originalAmount || known.originalAmount,
    discountedAmount: discountedAmount || known.discountedAmount,
  }
}
