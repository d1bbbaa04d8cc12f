import { servicesActionExecute } from '../../actions/services'
import { type Id, isSame } from '../../api/byValue'
import { flag, id, list, maybe, record, text, type ValueOf } from '../../api/readers'
import { recordsChanged } from '../../api/recordChanges'
import type { Reply } from '../../api/reply'
import { rememberSession } from '../../api/session'
import type { Call } from '../../api/useCall'
import { bugsnagNotify } from '../../platform/crashReports'
import { storage } from '../../platform/storage'
import { useAppSelector } from '../../reducers/store'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { type BoughtProduct, boughtProduct, type StoreTransaction, storeTransaction } from './StoreProduct'

const purchaseFields = {
  /** Of the payment. The server sells once for each, however often it is asked. */
  referenceId: id,
  item: boughtProduct,
  /** Where credit goes. */
  account: text,
  /** "1000.00" */
  originalAmount: text,
  discountedAmount: text,
  /** The server has refused it, and the buyer knows. It may still change its mind. */
  isRefused: maybe(flag),
}

/** What has been paid for, until the buyer has seen that it was bought. */
export const unfinishedPurchase = record(purchaseFields)
export type UnfinishedPurchase = ValueOf<typeof unfinishedPurchase>

const keptPurchase = record({
  ...purchaseFields,
  /** Who has paid. Their sign-in name may be another one next time. */
  buyer: id,
})
type Kept = ValueOf<typeof keptPurchase>

declare module '../../platform/storage' {
  interface StoredValues {
    unfinished_purchases: Kept[]
  }
}

const readAll = async (): Promise<Kept[]> => list(keptPurchase)(await storage.get('unfinished_purchases'))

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
  change((kept) => [...kept.filter((one) => one.referenceId !== purchase.referenceId), { ...purchase, buyer }])

/** What somebody has paid for on this device without having got it. */
export async function unfinishedOf(buyer: Id): Promise<UnfinishedPurchase[]> {
  await lastChange
  return (await readAll()).filter((one) => isSame(one.buyer, buyer))
}

/** Who is signed in, whatever name they have typed. */
export const useBuyer = (): Id =>
  useAppSelector(({ authReducer }) => authReducer.employment_info_id ?? authReducer.username)

/** The tab of the transactions on which a product is found: credit brings no code. */
export const tabOf = ({ isEtu }: Pick<BoughtProduct, 'isEtu'>): number => (isEtu ? 1 : 0)

type Prices = Pick<StoreTransaction, 'originalAmount' | 'discountedAmount'>

/** What the server says of a purchase; where it says too little, what the application knows itself. */
export function transactionFrom(data: unknown, known: Prices): StoreTransaction {
  const transaction = storeTransaction(data)
  return {
    ...transaction,
    originalAmount: transaction.originalAmount || known.originalAmount,
    discountedAmount: transaction.discountedAmount || known.discountedAmount,
  }
}

/** People write one number with blanks, dashes and the country's code, or without. */
const bareAccount = ({ account }: Pick<UnfinishedPurchase, 'account'>) =>
  account
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '')
    .replace(/^(60|0)(?=1)/, '')

/** Whether both are the same order: nobody pays for it again while it is on its way. */
export const isSameOrder = (one: Omit<UnfinishedPurchase, 'referenceId'>, other: typeof one): boolean =>
  isSame(one.item.id, other.item.id) &&
  one.originalAmount === other.originalAmount &&
  bareAccount(one) === bareAccount(other)

type PurchaseReply = Reply<StoreTransaction>

/** By payment: what the server is being asked for, and what it has handed over without the buyer having seen it. */
const answers = new Map<Id, { goesOn: () => boolean; reply: Promise<PurchaseReply> }>()

async function buy(call: Call, buyer: Id, purchase: UnfinishedPurchase): Promise<PurchaseReply> {
  const { referenceId, item, originalAmount, discountedAmount } = purchase
  await keep(buyer, purchase)
  const reply = await call(servicesActionExecute, 'post_purchase', { productId: String(item.id), referenceId })
  recordsChanged()
  if (reply.ok) return { ...reply, data: transactionFrom(reply.data, { originalAmount, discountedAmount }) }
  answers.delete(referenceId)
  return reply
}

/**
 * Has the server hand over what has been paid for. It stays on the device, whatever happens to the application or its
 * user, until the buyer has seen it. Several screens may ask for the same purchase; the server hears of it once.
 */
export function finishPurchase(call: Call, buyer: Id, purchase: UnfinishedPurchase): Promise<PurchaseReply> {
  const known = answers.get(purchase.referenceId)
  if (known?.goesOn()) return known.reply
  const reply = buy(call, buyer, purchase)
  answers.set(purchase.referenceId, { goesOn: rememberSession(), reply })
  return reply
}

/** The buyer has seen how it went. What the server refuses is repeated without a word from then on. */
export function acknowledge(purchase: UnfinishedPurchase, isBought: boolean): Promise<void> {
  const { referenceId } = purchase
  if (!isBought) {
    // It may have been bought after all meanwhile, and be kept no more.
    return change((kept) => kept.map((one) => (one.referenceId === referenceId ? { ...one, isRefused: true } : one)))
  }
  answers.delete(referenceId)
  return change((kept) => kept.filter((one) => one.referenceId !== referenceId))
}

/** Statuses with which a server says that asking again won't help. */
const FINAL = [400, 404, 409, 410, 422]

type Failure = Extract<Reply, { ok: false }>

/** Whether the server won't hand over what it was asked for once more. */
export const isRefusal = ({ body }: Failure): boolean => body?.isInList || FINAL.includes(body?.status ?? 0)

/** Tells the buyer why they don't get what they paid for. */
export async function tellRefusal(purchase: UnfinishedPurchase, reply: Failure): Promise<void> {
  const details = [purchase.item.title, text(reply.body?.messageDesc)]
  await notify(reply.message, details.filter(Boolean).join('\n'))
  await acknowledge(purchase, false)
}

/** What the result says of a purchase that the server hasn't confirmed. */
export function failureOf(reply: Failure, purchase: UnfinishedPurchase) {
  const isRefused = isRefusal(reply)
  const texts = reply.body?.isInList
    ? { title: reply.message, subtitle: text(reply.body.messageDesc) }
    : { title: t('common.please_retry'), subtitle: isRefused ? reply.message : arrivedText(purchase) }
  return {
    failure: true,
    item: purchase.item,
    unfinished: isRefused ? { ...purchase, isRefused } : purchase,
    ...texts,
  } as const
}

/** Nothing is promised where the server has refused it before. */
export const arrivedText = ({ isRefused }: UnfinishedPurchase): string => (isRefused ? '' : t('store.payment.arrived'))
