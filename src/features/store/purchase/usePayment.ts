import { servicesActionExecute } from '../../../actions/services'
import { asItCame, flag, id, record, text, type ValueOf } from '../../../api/readers'
import { recordsChanged, recordsMayHaveChanged } from '../../../api/recordChanges'
import { isUnsent, type Reply } from '../../../api/reply'
import { useCall } from '../../../api/useCall'
import { open, useScene } from '../../../platform/navigation'
import { usePerson } from '../../../reducers/usePerson'
import { t } from '../../../texts/translator'
import { confirm, notify } from '../../../ui/dialogs'
import { stayWhileSending } from '../../../ui/useGuardedBack'
import { storeProduct, tabOf } from '../StoreProduct'
import { askStore, findEarlier } from './askStore'
import { keep, report } from './keptPurchases'
import { afterEvent, beginPurchase, type Purchase, receiptOf } from './Purchase'

/** What the buyer has chosen, before anything is paid. */
export const storeOrder = record({
  item: storeProduct,
  /** Before and after the discount: "1000.00". */
  amount: text,
  finalAmount: text,
  /** Where credit goes. */
  account: text,
  /** The buyer's phone number. */
  msisdn: text,
})

const paymentReply = record({
  /** The product is bought already, without a payment page. */
  skipPayment: flag,
  /** The address of the payment page. */
  topupurl: text,
})

/**
 * What the payment page posts, besides other things. Only the text "0" says that nothing was paid: banks write success
 * as "00".
 */
const verdict = record({ status: asItCame, referenceId: id })

/** Nobody pays twice without knowing it. Whoever doesn't want to sees how the earlier payment stands. */
const askWhetherToPayAgain = () =>
  confirm(t('store.payment.paid_before'), {
    note: t('store.payment.look_first'),
    cancelText: t('store.payment.look'),
    confirmText: t('store.payment.pay_again'),
  })

/**
 * Buys a product. `buy` asks whether to pay for the same again, has the server sell the product, opens the page that takes
 * the money where there is something to pay, and leads to the screen that says how the purchase has ended.
 */
export function usePayment({ item, amount, finalAmount, account, msisdn }: ValueOf<typeof storeOrder>) {
  const scene = useScene()
  const { busy, isBusy, call, track } = useCall()
  const { id: buyer } = usePerson()

  /** Keeps the screen open while something is under way: whoever left meanwhile would pay once more. */
  const stay = <Result>(work: Promise<Result>) => stayWhileSending(scene.key, track(work))

  /** Shows the buyer how a purchase stands. */
  function show(purchase: Purchase): void {
    if (purchase.state === 'open') openPage(purchase)
    else if (scene.isOpen()) scene.replace('StoreSuccessContainer', { purchase })
    // A payment may succeed right after it has failed.
    else open('StoreSuccessContainer', { purchase })
  }

  /** Opens the page that takes the money, and has the store hand over what was paid there. */
  function openPage(opened: Purchase): void {
    let purchase = opened

    /** Hears what the page posts. Only a refusal or a payment's reference counts. */
    async function _processPayment(message: unknown, page: { close: () => void }): Promise<void> {
      const { status, referenceId } = verdict(message)
      const event = status === '0' ? 'declined' : 'paid'
      if (event === 'paid' && !referenceId) return
      const before = purchase
      purchase = afterEvent(before, event, { referenceId })
      // The page may say it twice.
      if (purchase === before) return
      page.close()
      show(await stay(report(before, event, { referenceId }).then((known) => askStore(call, known))))
    }

    // The user may have followed a message meanwhile.
    if (!scene.isOnTop()) return
    void keep(purchase)
    open('WebViewContainer', {
      isLoading: true,
      source: purchase.page,
      headerText: t('store.payment.title'),
      event: `web_payment_${item.title}`,
      checkOnBack: true,
      cb: (message, page) => void _processPayment(message, page),
    })
  }

  /**
   * Whether the buyer hasn't ordered the same before, or wants to pay for it again. Otherwise the earlier purchase
   * shows.
   */
  async function mayPay(order: Purchase): Promise<boolean> {
    const earlier = await stay(findEarlier(call, order))
    if (!earlier) return true
    if (earlier.state !== 'delivered') {
      // Above what a message has opened meanwhile the question would make no sense.
      if (!scene.isOnTop()) return false
      if (await askWhetherToPayAgain()) return true
    }
    show(earlier)
    return false
  }

  /** Says why the server hasn't sold the product, as far as anybody knows. */
  async function tellFailure(reply: Extract<Reply, { ok: false }>): Promise<void> {
    // The price may have changed, or the last one been sold.
    recordsMayHaveChanged(reply)
    if (isUnsent(reply) || (reply.body?.status ?? 500) < 500) return notify(reply.message)
    // The server settles some purchases by itself, and may have done so.
    await notify(reply.body ? reply.message : t('common.no_reply'), t('store.payment.may_be_bought'))
    scene.replace('StoreTransactionContainer', { screen: tabOf(item), isLook: true })
  }

  /** Has the server sell the product: at once, or through the page that takes the money, whose address it gives. */
  async function _getPaymentURL(order: Purchase, bankId?: number): Promise<void> {
    const reply = await stay(
      call(servicesActionExecute, 'post_payment', {
        productId: String(item.id),
        amount,
        bankId: text(bankId),
        userMSISDN: msisdn,
        account_number: account,
      }),
    )
    if (!reply.ok) return tellFailure(reply)
    const { skipPayment, topupurl } = paymentReply(reply.data)
    if (!skipPayment && topupurl) return openPage({ ...order, page: topupurl })
    recordsChanged()
    if (!skipPayment) return notify(t('common.please_retry'))
    const purchase: Purchase = { ...order, ...receiptOf(reply.data, order), state: 'delivered' }
    await keep(purchase)
    show(purchase)
  }

  return {
    busy,

    /** `bankId` is the way to pay. Only what costs nothing needs none. */
    async buy(bankId?: number): Promise<void> {
      if (isBusy()) return
      const order = beginPurchase({ buyer, item, account, originalAmount: amount, discountedAmount: finalAmount })
      if (await mayPay(order)) await _getPaymentURL(order, bankId)
    },
  }
}
