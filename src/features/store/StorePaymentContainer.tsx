import { useEffect, useEffectEvent, useRef } from 'react'
import { type ImageSourcePropType, ScrollView } from 'react-native'

import { servicesActionExecute } from '../../actions/services'
import { flag, id, number, record, text, type ValueOf } from '../../api/readers'
import { recordsChanged } from '../../api/recordChanges'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { open, type SceneProps, useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { centsOf, hasDiscount } from './prices'
import { storeProduct } from './StoreProduct'
import { StoreProductRow } from './StoreProductRow'
import {
  failureOf,
  finishPurchase,
  isRefusal,
  isSameOrder,
  tabOf,
  transactionFrom,
  type UnfinishedPurchase,
  unfinishedOf,
  useBuyer,
} from './unfinishedPurchases'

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

/** What the page posts, besides other things. */
const verdict = record({ status: number, referenceId: id })

interface Method {
  title: 'store.payment.cc.title' | 'store.payment.fpx.title'
  subtitle: 'store.payment.cc.subtitle' | 'store.payment.fpx.subtitle'
  image: ImageSourcePropType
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

/** Takes the money for a product, and has the server hand it over. */
export default function StorePaymentContainer({ item, amount, finalAmount, account, msisdn }: ValueOf<typeof reads>) {
  const { title } = item
  const scene = useScene()
  const { busy, call, track } = useCall()
  const buyer = useBuyer()
  const isRunning = useRef(false)
  const goBack = useGuardedBack(false)
  const isFree = centsOf(finalAmount) === 0
  const known = { originalAmount: amount, discountedAmount: finalAmount }
  const { id, image, subcategory, isEtu } = item
  const order = { item: { id, title, image, subcategory, isEtu }, account, ...known }
  const isPaid = useRef(false)

  /** Whoever left meanwhile would pay once more. A second tap, or a second message of the page, finds it running. */
  async function once(work: () => Promise<void>): Promise<void> {
    if (isRunning.current) return
    isRunning.current = true
    await stayWhileSending(scene.key, work())
    isRunning.current = false
  }

  function showResult(result: SceneProps['StoreSuccessContainer']) {
    // A payment may succeed right after it has failed.
    if (scene.isOpen()) scene.replace('StoreSuccessContainer', result)
    else open('StoreSuccessContainer', result)
  }

  /** False where the buyer knows that the server refuses it. */
  async function finish(unfinished: UnfinishedPurchase): Promise<boolean> {
    const reply = await track(finishPurchase(call, buyer, unfinished))
    if (!reply.ok && unfinished.isRefused && isRefusal(reply)) return false
    showResult(reply.ok ? { item: unfinished.item, transaction: reply.data, unfinished } : failureOf(reply, unfinished))
    return true
  }

  /** Without a way to pay it is only for what costs nothing. */
  async function buy(bankId?: number): Promise<void> {
    // Nobody pays again for what is still on its way.
    for (const paid of await unfinishedOf(buyer)) {
      if (isSameOrder(paid, order) && (await finish(paid))) return
    }
    const reply = await call(servicesActionExecute, 'post_payment', {
      productId: String(item.id),
      amount,
      bankId: text(bankId),
      userMSISDN: msisdn,
      account_number: account,
    })
    if (reply.ok) {
      const { skipPayment, topupurl } = paymentReply(reply.data)
      if (skipPayment) {
        recordsChanged()
        return showResult({ item, transaction: transactionFrom(reply.data, known) })
      }
      if (topupurl) return openPage(topupurl)
    }
    // The price may have changed, or the last one been sold.
    recordsChanged()
    if (reply.ok || reply.body?.isInList || (reply.body?.status ?? 500) < 500)
      return notify(reply.ok ? t('common.please_retry') : reply.message)
    // The server settles some purchases by itself, and may have done so.
    await notify(t('common.no_reply'), t('store.payment.may_be_bought'))
    const list = { screen: tabOf(item), isLook: !isFree }
    if (isFree) scene.replace('StoreTransactionContainer', list)
    else if (scene.isOnTop()) open('StoreTransactionContainer', list)
  }

  function openPage(source: string) {
    // The user may have followed a message meanwhile.
    if (!scene.isOnTop()) return
    open('WebViewContainer', {
      isLoading: true,
      source,
      headerText: t('store.payment.title'),
      event: `web_payment_${title}`,
      checkOnBack: true,
      cb: _processPayment,
    })
  }

  /** Hears what the page posts. Only a refusal or a payment's reference counts. */
  function _processPayment(message: unknown, page: { close: () => void }): void {
    const { status, referenceId } = verdict(message)
    if (isPaid.current) return
    if (status === 0) {
      page.close()
      return showResult({
        failure: true,
        item,
        title: t('store.payment.failure.title'),
        subtitle: t('store.payment.failure.subtitle'),
      })
    }
    if (!referenceId) return
    page.close()
    isPaid.current = true
    void once(async () => void (await finish({ referenceId, ...order })))
  }

  const buyForNothing = useEffectEvent(() => {
    if (isFree && hasDiscount(item)) void once(() => buy())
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
              firebaseLogEvent('click_payment_services', { payment_type: t(texts.title) })
              void once(() => buy(bankId))
            }}
          />
        ))}
      </ScrollView>
    </ScreenLayout>
  )
}
