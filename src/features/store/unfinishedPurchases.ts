import { servicesActionExecute } from '../../actions/services'
import { type Id, isOn, isSame } from '../../api/byValue'
import { recordsChanged } from '../../api/recordChanges'
import { textFrom } from '../../api/replyShapes'
import type { Call, Reply } from '../../api/useCall'
import { bugsnagNotify } from '../../platform/crashReports'
import { storage } from '../../platform/storage'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import type { StoreProduct, StoreTransaction } from './StoreProduct'

/** What stays known of a product once it is bought. */
export type BoughtProduct = Pick<StoreProduct, 'id' | 'title' | 'image' | 'subcategory' | 'isEtu'>

/** What has been paid for, until the server says that it has been bought. */
export interface UnfinishedPurchase {
  /** Of the payment. The server sells once for each, however often it is asked. */
  referenceId: Id
  item: BoughtProduct
  /** "1000.00" */
  originalAmount: string
  discountedAmount: string
  /** The server has refused it once more, and the buyer knows. It may still change its mind. */
  isRefused?: boolean
}

interface Kept extends UnfinishedPurchase {
  /** Who has paid. Their sign-in name may be another one next time. */
  buyer: number | string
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

const keep = (buyer: Id, purchase: UnfinishedPurchase) =>
  change((kept) => [...withoutPayment(kept, purchase), { ...purchase, buyer }])

const forget = (purchase: UnfinishedPurchase) => change((kept) => withoutPayment(kept, purchase))

/** What somebody has paid for on this device without having got it. */
export const unfinishedOf = async (buyer: Id): Promise<UnfinishedPurchase[]> =>
  (await readAll()).filter((one) => isSame(one.buyer, buyer))

/** Who is signed in, whatever name they have typed. */
export const useBuyer = (): Id =>
  useAppSelector(({ authReducer }) => authReducer.employment_info_id ?? authReducer.username)

/** The tab of the transactions on which a product is found: credit brings no code. */
export const tabOf = ({ isEtu }: Pick<StoreProduct, 'isEtu'>): number => Number(isOn(isEtu))

/** What the server says of a purchase; where it says too little, what the application knows itself. */
export const transactionFrom = (data: unknown, known: Partial<StoreTransaction>): Partial<StoreTransaction> => ({
  ...known,
  ...Object.fromEntries(Object.entries(Object(data)).filter(([, value]) => value !== null && value !== '')),
})

/**
 * Has the server hand over what has been paid for. It stays on the device, whatever happens to the application or its
 * user, until the server says that it has been bought. Once the buyer knows that a repeat was refused, it is repeated
 * without a word.
 */
export async function finishPurchase(
  call: Call,
  buyer: Id,
  purchase: UnfinishedPurchase,
  isRepeated = false,
): Promise<Reply<Partial<StoreTransaction>>> {
  const { referenceId, item, originalAmount, discountedAmount } = purchase
  await keep(buyer, purchase)
  const reply = await call(servicesActionExecute, 'post_purchase', { productId: String(item.id), referenceId })
  recordsChanged()
  if (reply.ok) {
    await forget(purchase)
    return { ...reply, data: transactionFrom(reply.data, { originalAmount, discountedAmount }) }
  }
  if (reply.isInList && isRepeated) await keep(buyer, { ...purchase, isRefused: true })
  return reply
}

/** What the result says of a purchase that the server hasn't confirmed. */
export function failureOf(reply: Extract<Reply, { ok: false }>, unfinished: UnfinishedPurchase) {
  const texts = reply.isInList
    ? { title: reply.message, subtitle: textFrom(reply.body?.messageDesc) }
    : { title: t('common.please_retry'), subtitle: t('store.payment.arrived') }
  return { failure: true, item: unfinished.item, unfinished, ...texts } as const
}
