import { servicesActionExecute } from '../../actions/services'
import type { Id } from '../../api/byValue'
import { recordsChanged } from '../../api/recordChanges'
import { textFrom } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'
import { bugsnagNotify } from '../../platform/crashReports'
import { isSameUser } from '../../platform/isSameUser'
import { storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import type { StoreProduct, StoreTransaction } from './StoreProduct'

/** What has been paid for, until the server says that it has been bought. */
export interface UnfinishedPurchase {
  /** Of the payment. The server sells once for each, however often it is asked. */
  referenceId: Id
  item: Pick<StoreProduct, 'id' | 'title' | 'image' | 'subcategory'>
  /** "1000.00" */
  originalAmount: string
  discountedAmount: string
}

interface Kept extends UnfinishedPurchase {
  username: string
}

declare module '../../platform/storage' {
  interface StoredValues {
    unfinished_purchases: Kept[]
  }
}

const readAll = async (): Promise<Kept[]> => (await storage.get('unfinished_purchases')) ?? []

const withoutPayment = (kept: Kept[], { referenceId }: UnfinishedPurchase) =>
  kept.filter((one) => one.referenceId !== referenceId)

let lastChange = Promise.resolve()

/** One change after the other: none may write back what another has just taken out. */
function change(next: (kept: Kept[]) => Kept[]): Promise<void> {
  lastChange = lastChange
    .then(async () => storage.save('unfinished_purchases', next(await readAll())))
    // The purchase itself goes on.
    .catch(bugsnagNotify)
  return lastChange
}

const keep = (username: string, purchase: UnfinishedPurchase) =>
  change((kept) => [...withoutPayment(kept, purchase), { ...purchase, username }])

export const forgetPurchase = (purchase: UnfinishedPurchase) => change((kept) => withoutPayment(kept, purchase))

/** What a user has paid for on this device without having got it. */
export const unfinishedOf = async (username: string): Promise<UnfinishedPurchase[]> =>
  (await readAll()).filter((one) => isSameUser(one.username, username))

/** What the server says of a purchase; where it says too little, what the application knows itself. */
export const transactionFrom = (data: unknown, known: Partial<StoreTransaction>): Partial<StoreTransaction> => ({
  ...known,
  ...Object(data),
})

/**
 * Has the server hand over what has been paid for. It stays on the device, whatever happens to the application or its
 * user, until the server says that it has been bought.
 */
export async function finishPurchase(
  call: Call,
  username: string,
  purchase: UnfinishedPurchase,
): Promise<Reply<Partial<StoreTransaction>>> {
  const { referenceId, item, ...amounts } = purchase
  await keep(username, purchase)
  const reply = await call(servicesActionExecute, 'post_purchase', { productId: String(item.id), referenceId })
  recordsChanged()
  if (!reply.ok) return reply
  await forgetPurchase(purchase)
  return { ...reply, data: transactionFrom(reply.data, amounts) }
}

/** What the result says of a purchase that the server hasn't confirmed. */
export function failureOf(reply: Extract<Reply, { ok: false }>, unfinished: UnfinishedPurchase) {
  const texts = reply.isInList
    ? { title: reply.message, subtitle: textFrom(reply.body?.messageDesc) }
    : { title: t('common.please_retry'), subtitle: '' }
  return { failure: true, item: unfinished.item, unfinished, ...texts } as const
}
