/*
 * Shows how one purchase stands and offers the next step. The purchase's state settles the title,
 * picture, buttons and analytics names: 'delivered' leads on to using or claiming it, and anything
 * else offers a retry. The state shown is noted as read once the screen has been on top for the
 * reading time, or as soon as the buyer presses a button or goes back. A retry either returns to
 * the product or asks the store again, and then goes by the state that comes back.
 */
import { useEffect, useEffectEvent } from 'react'
import { AppState, ScrollView, StyleSheet, View } from 'react-native'

import { record, type ValueOf } from '../../../api/readers'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { announce } from '../../../platform/announce'
import { open, useIsOnTop, useScene } from '../../../platform/navigation'
import { requestContext } from '../../../requests/RequestListContext'
import { t } from '../../../texts/translator'
import { AppText } from '../../../ui/AppText'
import { BottomButtonBar } from '../../../ui/BottomButtonBar'
import { colors } from '../../../ui/colors'
import { notify } from '../../../ui/dialogs'
import { Heading } from '../../../ui/Heading'
import { Picture } from '../../../ui/Picture'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { stayWhileSending, useGuardedBack } from '../../../ui/useGuardedBack'
import { PriceLine } from '../PriceLine'
import { centsOf, shownPrice, writeCents } from '../prices'
import { storeProduct, tabOf } from '../StoreProduct'
import { WarePicture } from '../StoreProductRow'
import { askStore } from './askStore'
import { noteRead } from './keptPurchases'
import { type Purchase, storePurchase } from './Purchase'
import { tellRefusal } from './showNews'

export const reads = record({ purchase: storePurchase })

/** Milliseconds after which whoever has the screen before them knows how it went. */
const READING_TIME = 2000

/**
 * Serves both the purchase on screen and the one a retry yields. What isn't delivered, declined or
 * paid falls through to the store's own words: reason "Closed" with details "Come back tomorrow."
 * become title and text, while details "Closed" without a reason go below the general retry title.
 */
function textsOf({ state, hasCode, reason, details }: Purchase): [title: string, text?: string] {
  if (state === 'delivered')
    return [
      t('store.payment.success.title'),
      t(hasCode ? 'store.payment.success.pin_subtitle' : 'store.payment.success.subtitle'),
    ]
  if (state === 'declined') return [t('store.payment.failure.title'), t('store.payment.failure.subtitle')]
  // Money has been reported but no delivery yet, so the text says that the payment arrived instead
  // of calling it failed.
  if (state === 'paid') return [t('common.please_retry'), t('store.payment.arrived')]
  return [reason ?? t('common.please_retry'), details]
}

/** How a purchase has ended, or how it stands. */
export default function PurchaseResultContainer({ purchase }: ValueOf<typeof reads>) {
  const { state, item, discountedAmount, transactionId } = purchase
  const scene = useScene()
  const { busy, isBusy, call, track } = useCall()
  const isBought = state === 'delivered'
  // Goes into the names of the analytics events, where there are just two outcomes: a purchase
  // that is still 'paid' is logged as click_x_fail_product_services too.
  const kind = isBought ? 'success' : 'fail'
  const [title, subtitle] = textsOf(purchase)

  /** The screen may have opened beneath another, or while nobody looked. */
  const isOnTop = useIsOnTop()
  // Nobody waits for this write, so navigation isn't held up by storage. A failed write is
  // reported inside keptPurchases and doesn't reach the handlers here.
  const see = () => void noteRead(purchase)
  // An effect event sees the latest purchase when the timer fires, without making the purchase a
  // dependency that would start the timer anew.
  const read = useEffectEvent(() => {
    // Looked at when the time is up, not when it starts: if the application is in the background
    // at that moment, the purchase stays unread.
    if (AppState.currentState === 'active') see()
  })
  useEffect(() => {
    if (!isOnTop) return
    const timer = setTimeout(() => read(), READING_TIME)
    // Being covered or closed cancels the wait, and coming back starts it from zero: 1.5 seconds
    // on top, a cover, and another 1.5 seconds don't count as read.
    return () => clearTimeout(timer)
  }, [isOnTop])

  // Leaving counts as having read. Where there is no category screen to go back to, just this
  // screen closes.
  const _redirectToCategory = useGuardedBack(false, () => {
    see()
    firebaseLogEvent(`click_x_${kind}_product_services`, { product_name: item.title })
    if (!scene.closeTo('StoreCategoryContainer')) scene.close()
  })

  function useNow() {
    see()
    // The list has it where the server hasn't said which one it is.
    if (!transactionId) return open('StoreTransactionContainer', { screen: tabOf(item) })
    open('StoreTransactionDetailContainer', { item: { id: transactionId } })
  }

  function _redirectToExpenses() {
    see()
    open('ExpensePolicyListContainer', {
      expense_request_type: {
        ...requestContext('expense', 'my_requests'),
        isRedirectedFromVoucherPurchase: true,
        item,
        transaction: { discountedAmount: writeCents(centsOf(discountedAmount)) },
      },
    })
  }

  // Takes one of two ways. After a declined payment the buyer has to pay again, so no request is
  // sent and the product screen comes back. Otherwise the store is asked once more for the same
  // purchase, under the same payment reference.
  async function tryAgain(): Promise<void> {
    if (isBusy()) return
    // Comes before the request, so that it marks the old state. What askStore reports afterwards
    // is written as a new state, which this reading doesn't cover.
    see()
    if (state === 'declined') {
      // What was entered is still there.
      if (!scene.closeTo('StoreProductDetailContainer'))
        scene.replace('StoreProductDetailContainer', { item: storeProduct(item) })
      return
    }
    const now = await stayWhileSending(scene.key, track(askStore(call, purchase)))
    // Still 'paid' means that the store neither delivered nor refused. The screen stays, so the
    // buyer can press the button again.
    if (now.state === 'paid') return notify(...textsOf(now))
    // Replaces this screen, so that going back doesn't lead to a failure that no longer holds.
    if (now.state === 'delivered') return scene.replace('StoreSuccessContainer', { purchase: now })
    // Waits until the dialog is done and the refusal is noted as read; the screen changes only
    // after that.
    await tellRefusal(now)
    // It may have been bought unheard, and be refused for that.
    scene.replace('StoreTransactionContainer', { screen: tabOf(item) })
  }

  // The screen before it has the same name.
  useEffect(() => announce([title, subtitle].filter(Boolean).join('. ')), [title, subtitle])

  const buttons = isBought
    ? [
        { text: t('common.claim_expense'), outlined: true, onPress: _redirectToExpenses },
        { text: t('common.use_now'), onPress: useNow },
      ]
    : [{ text: t('store.payment.failure.button'), color: colors.velmoraButtonRed, onPress: () => void tryAgain() }]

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
        <Picture
          source={
            isBought
              ? require('../../../resources/assets/payment-success.png')
              : require('../../../resources/assets/payment-fail.png')
          }
          size={140}
        />
        <Heading textStyle={styles.title}>{title}</Heading>
        {isBought ? <ProductCard purchase={purchase} /> : null}
        {subtitle ? <AppText textStyle={styles.subtitle}>{subtitle}</AppText> : null}
      </ScrollView>
      <BottomButtonBar buttons={buttons} />
    </ScreenLayout>
  )
}

function ProductCard({ purchase }: { purchase: Purchase }) {
  const { item } = purchase
  // Compared as the buyer would see them: if both amounts show as the same text, the original is
  // left out, so that a product without a discount doesn't carry its price twice.
  const [original, paid] = [shownPrice(purchase.originalAmount), shownPrice(purchase.discountedAmount)]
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

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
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
