import { useEffect, useEffectEvent } from 'react'
import { type ImageRequireSource, ScrollView } from 'react-native'

import { servicesActionExecute } from '../../actions/services'
import { asItCame, flag, id, record, text, type ValueOf } from '../../api/readers'
import { recordsChanged, recordsMayHaveChanged } from '../../api/recordChanges'
import { isUnsent } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, useScene } from '../../platform/navigation'
import { usePerson } from '../../reducers/usePerson'
import { t } from '../../texts/translator'
import { confirm, notify } from '../../ui/dialogs'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { centsOf, hasDiscount } from './prices'
import { beginPurchase, follow, type Purchase, receiptOf } from './Purchase'
import { askStore, findEarlier, keep, report } from './purchases'
import { storeProduct, tabOf } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'

export const reads = record({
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
  /** It is bought without a page for the payment. */
  skipPayment: flag,
  /** Where that page is. */
  topupurl: text,
})

/** What the page posts, besides other things. Only the text "0" says that nothing was paid: banks write success as "00". */
const verdict = record({ status: asItCame, referenceId: id })

interface Method {
  title: 'store.payment.cc.title' | 'store.payment.fpx.title'
  subtitle: 'store.payment.cc.subtitle' | 'store.payment.fpx.subtitle'
  image: ImageRequireSource
  bankId: number
}

const METHODS: Method[] = [
  {
    title: 'store.payment.cc.title',
    subtitle: 'store.payment.cc.subtitle',
    image: require('../../resources/assets/credit-card.png'),
    bankId: 2,
  },
  {
    title: 'store.payment.fpx.title',
    subtitle: 'store.payment.fpx.subtitle',
    image: require('../../resources/assets/fpx.png'),
    bankId: 16,
  },
]

/** Nobody pays twice without knowing it. Whoever doesn't want to sees how the earlier payment stands. */
const askWhetherToPayAgain = () =>
  confirm(t('store.payment.paid_before'), {
    note: t('store.payment.look_first'),
    cancelText: t('store.payment.look'),
    confirmText: t('store.payment.pay_again'),
  })

/** Takes the money for a product, and has the server hand it over. */
export default function StorePaymentContainer({ item, amount, finalAmount, account, msisdn }: ValueOf<typeof reads>) {
  const { title } = item
  const scene = useScene()
  const { busy, call, track } = useCall()
  const { id: buyer } = usePerson()
  const goBack = useGuardedBack(false)
  const isFree = centsOf(finalAmount) === 0

  /** Whoever left meanwhile would pay once more. */
  const stay = <Result,>(work: Promise<Result>) => stayWhileSending(scene.key, track(work))

  /** Without a way to pay it is only for what costs nothing. */
  async function _getPaymentURL(bankId?: number): Promise<void> {
    const order = beginPurchase({ buyer, item, account, originalAmount: amount, discountedAmount: finalAmount })
    const earlier = await stay(findEarlier(call, order))
    if (earlier) {
      if (earlier.state === 'delivered') return show(earlier)
      // Above what a message has opened meanwhile the question would make no sense.
      if (!scene.isOnTop()) return
      if (!(await askWhetherToPayAgain())) return show(earlier)
    }

    const reply = await stay(
      call(servicesActionExecute, 'post_payment', {
        productId: String(item.id),
        amount,
        bankId: text(bankId),
        userMSISDN: msisdn,
        account_number: account,
      }),
    )
    if (reply.ok) {
      const { skipPayment, topupurl } = paymentReply(reply.data)
      if (!skipPayment && topupurl) return openPage({ ...order, page: topupurl })
      recordsChanged()
      if (!skipPayment) return notify(t('common.please_retry'))
      const purchase: Purchase = { ...order, ...receiptOf(reply.data, order), state: 'delivered' }
      await keep(purchase)
      return show(purchase)
    }
    // The price may have changed, or the last one been sold.
    recordsMayHaveChanged(reply)
    if (isUnsent(reply) || (reply.body?.status ?? 500) < 500) return notify(reply.message)
    // The server settles some purchases by itself, and may have done so.
    await notify(reply.body ? reply.message : t('common.no_reply'), t('store.payment.may_be_bought'))
    scene.replace('StoreTransactionContainer', { screen: tabOf(item), isLook: true })
  }

  /** Shows the buyer how a purchase stands. */
  function show(purchase: Purchase): void {
    if (purchase.state === 'open') openPage(purchase)
    else if (scene.isOpen()) scene.replace('StoreSuccessContainer', { purchase })
    // A payment may succeed right after it has failed.
    else open('StoreSuccessContainer', { purchase })
  }

  function openPage(opened: Purchase): void {
    let purchase = opened

    /** Hears what the page posts. Only a refusal or a payment's reference counts. */
    async function _processPayment(message: unknown, page: { close: () => void }): Promise<void> {
      const { status, referenceId } = verdict(message)
      const event = status === '0' ? 'declined' : 'paid'
      if (event === 'paid' && !referenceId) return
      const before = purchase
      purchase = follow(before, event, { referenceId })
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
      event: `web_payment_${title}`,
      checkOnBack: true,
      cb: (message, page) => void _processPayment(message, page),
    })
  }

  const buyForNothing = useEffectEvent(() => {
    if (isFree && hasDiscount(item)) void _getPaymentURL()
  })
  useEffect(() => buyForNothing(), [])

  return (
    <ScreenLayout
      headerText={t('store.payment.choose_payment')}
      busy={busy}
      onBack={goBack}
      firebase={{
        sceneName: `services_payment_${title}`,
        className: `ServicesPayment${title}Screen`,
        logEvent: 'view_payment_product_services',
        parameters: { product_name: title },
      }}
    >
      <ScrollView>
        {METHODS.map(({ bankId, image, ...texts }) => (
          <StoreProductRow
            key={bankId}
            image={image}
            name={t(texts.title)}
            subtitle={t(texts.subtitle)}
            onPress={() => {
              if (busy) return
              firebaseLogEvent('click_payment_services', { payment_type: t(texts.title) })
              void _getPaymentURL(bankId)
            }}
          />
        ))}
      </ScrollView>
    </ScreenLayout>
  )
}
