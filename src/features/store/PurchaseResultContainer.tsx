/*
 * Shows how a purchase has ended and offers the next step: to use or claim what was bought, or to
 * try again. An unfinished purchase is acknowledged once the result counts as seen, which is after
 * two seconds on top in the active application, or when the user goes back, uses the purchase or
 * claims it. Trying again returns to the product if no payment is at hand; otherwise
 * finishPurchase takes up the existing one. Success then replaces this scene with a new result,
 * while a refusal leads to the list of transactions.
 */
import { useEffect, useEffectEvent } from 'react'
import { AppState, Image, ScrollView, StyleSheet, View } from 'react-native'

import { flag, maybe, record, text, type ValueOf } from '../../api/readers'
import { useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { announce } from '../../platform/announce'
import { open, useIsOnTop, useScene } from '../../platform/navigation'
import { requestContext } from '../../requests/RequestListContext'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { Heading } from '../../ui/Heading'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { PriceLine } from './PriceLine'
import { centsOf, shownPrice, writeCents } from './prices'
import { boughtProduct, storeProduct, storeTransaction } from './StoreProduct'
import { WarePicture } from './StoreProductRow'
import {
  acknowledge,
  arrivedText,
  finishPurchase,
  isRefusal,
  tabOf,
  tellRefusal,
  unfinishedPurchase,
  useBuyer,
} from './unfinishedPurchases'

export const reads = record({
  item: boughtProduct,
  /** What was bought. */
  transaction: maybe(storeTransaction),
  failure: maybe(flag),
  /** Why it has failed. */
  title: maybe(text),
  subtitle: maybe(text),
  /** The payment. After a failure only the purchase may be tried again. */
  unfinished: maybe(unfinishedPurchase),
})
type Props = ValueOf<typeof reads>

/** Milliseconds after which whoever has the screen before them knows how it went. */
const READING_TIME = 2000

/** How a purchase has ended. */
export default function PurchaseResultContainer(props: Props) {
  // The title and subtitle stay in props, since they count only after a failure.
  const { item, transaction, failure, unfinished } = props
  const scene = useScene()
  const { busy, call, track } = useCall()
  const buyer = useBuyer()
  const kind = failure ? 'fail' : 'success'

  /** The screen may have opened beneath another, or while nobody looked. */
  const isOnTop = useIsOnTop()
  function see() {
    // A failure that wasn't refused is left unacknowledged, because the purchase can still be
    // finished with its payment. The second argument is true after a success and false after a
    // refusal. The timer and a button may both come here, so the same purchase can be acknowledged
    // more than once.
    if (unfinished && (!failure || unfinished.isRefused)) void acknowledge(unfinished, !failure)
  }
  // As an effect event it sees the current props without being a dependency, so new props don't
  // start the wait anew. The state of the application is looked at when the time is up, not when
  // the wait begins.
  const read = useEffectEvent(() => {
    if (AppState.currentState === 'active') see()
  })
  useEffect(() => {
    if (!isOnTop) return
    const timer = setTimeout(() => read(), READING_TIME)
    // Being covered ends the wait: after 1500 ms on top and a spell beneath another scene, the
    // full 2000 ms start again.
    return () => clearTimeout(timer)
  }, [isOnTop])

  const _redirectToCategory = useGuardedBack(false, () => {
    // Going back counts as having seen the result, even before the two seconds are over.
    see()
    firebaseLogEvent(`click_x_${kind}_product_services`, { product_name: item.title })
    if (!scene.closeTo('StoreCategoryContainer')) scene.close()
  })

  function useNow() {
    see()
    // The list has it where the server hasn't said which one it is.
    if (!transaction?.id) return open('StoreTransactionContainer', { screen: tabOf(item) })
    // Only the id is passed on; the rest of the transaction stays behind.
    open('StoreTransactionDetailContainer', { item: { id: transaction.id } })
  }

  function _redirectToExpenses() {
    see()
    // The amount goes into cents and back, so the claim gets it as writeCents writes it, however
    // the server did. Without a transaction, the object passed on holds nothing but this amount.
    const { discountedAmount = '' } = transaction ?? {}
    open('ExpensePolicyListContainer', {
      expense_request_type: {
        ...requestContext('expense', 'my_requests'),
        isRedirectedFromVoucherPurchase: true,
        item,
        transaction: { ...transaction, discountedAmount: writeCents(centsOf(discountedAmount)) },
      },
    })
  }

  async function tryAgain(): Promise<void> {
    // Without a payment to take up, the purchase starts over at the product. A detail scene still
    // on the stack is preferred to a new one, which would begin with only the item.
    if (!unfinished) {
      // What was entered is still there.
      if (!scene.closeTo('StoreProductDetailContainer'))
        scene.replace('StoreProductDetailContainer', { item: storeProduct(item) })
      return
    }
    // The scene's key ties the waiting to this scene while the purchase is being sent.
    const reply = await stayWhileSending(scene.key, track(finishPurchase(call, buyer, unfinished)))
    // The payment goes along so that the new result can acknowledge it once it has been seen
    // there.
    if (reply.ok) return scene.replace('StoreSuccessContainer', { item, transaction: reply.data, unfinished })
    // Anything but a refusal leaves the scene and the payment as they are, so the button can be
    // pressed again.
    if (!isRefusal(reply)) return notify(t('common.please_retry'), arrivedText(unfinished))
    // Awaited so that the refusal is told before the scene is replaced.
    await tellRefusal(unfinished, reply)
    scene.replace('StoreTransactionContainer', { screen: tabOf(item) })
  }

  // After a failure both texts come with the props and may be missing; after a success they are
  // translations, and a transaction with a pin gets a subtitle of its own.
  const [title, subtitle] = failure
    ? [props.title, props.subtitle]
    : [
        t('store.payment.success.title'),
        t(transaction?.pin ? 'store.payment.success.pin_subtitle' : 'store.payment.success.subtitle'),
      ]
  // The screen before it has the same name.
  useEffect(() => announce([title, subtitle].filter(Boolean).join('. ')), [title, subtitle])

  const buttons = failure
    ? [{ text: t('store.payment.failure.button'), color: colors.velmoraButtonRed, onPress: () => void tryAgain() }]
    : [
        { text: t('common.claim_expense'), outlined: true, onPress: _redirectToExpenses },
        { text: t('common.use_now'), onPress: useNow },
      ]

  return (
    <ScreenLayout
      headerText={t('store.payment.title')}
      busy={busy}
      onBack={_redirectToCategory}
      hasCross
      firebase={{
        sceneName: `services_${kind}_${item.title}_screen`,
        className: `Services${kind}${item.title}Screen`,
        logEvent: `view_${kind}_product_services`,
        parameters: { product_name: item.title },
      }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        <Image
          source={
            failure
              ? require('../../resources/assets/payment-fail.png')
              : require('../../resources/assets/payment-success.png')
          }
          resizeMode="contain"
          style={styles.picture}
          alt=""
        />
        <Heading textStyle={styles.title}>{title}</Heading>
        {transaction ? <ProductCard item={item} transaction={transaction} /> : null}
        {subtitle ? <AppText textStyle={styles.subtitle}>{subtitle}</AppText> : null}
      </ScrollView>
      <BottomButtonBar buttons={buttons} />
    </ScreenLayout>
  )
}

/**
 * The transaction is optional among the props but required here, so the caller draws the card only
 * where there is one.
 */
function ProductCard({ item, transaction }: Required<Pick<Props, 'item' | 'transaction'>>) {
  // The prices are compared as they are shown. Where 10.00 became 9.00 both appear, the first
  // struck through; two that read alike appear once.
  const [original, paid] = [shownPrice(transaction.originalAmount), shownPrice(transaction.discountedAmount)]
  return (
    <View style={styles.card}>
      <WarePicture image={item.image} />
      <View style={styles.texts}>
        {item.subcategory ? <AppText textStyle={styles.small}>{item.subcategory}</AppText> : null}
        <AppText numberOfLines={2} textStyle={styles.name}>
          {item.title}
        </AppText>
        <PriceLine original={original === paid ? undefined : original} price={paid} />
      </View>
    </View>
  )
}

/**
 * flexGrow lets a short page fill the height and sit in the middle, while a longer one scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  picture: { width: 140, height: 140 },
  title: { fontSize: 20, fontWeight: '700', textAlign: 'center' },
  subtitle: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.velmoraTextGrey },
  card: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.velmoraBorderGrey,
  },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
  name: { fontSize: 14, fontWeight: '600' },
})
