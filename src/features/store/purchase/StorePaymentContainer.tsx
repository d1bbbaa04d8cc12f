/*
 * Offers the ways to pay for an order and hands the chosen one's `bankId` to `buy`, which does the
 * rest: it looks for an earlier purchase, asks the server and opens the payment page or the
 * result. The screen's props are the order itself, read by the same `storeOrder` that types the
 * input of `usePayment`. An order that costs nothing after its discount starts `buy` by itself
 * when the screen opens.
 */
import { useEffect, useEffectEvent } from 'react'
import { type ImageRequireSource, ScrollView } from 'react-native'

import type { ValueOf } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import { centsOf, hasDiscount } from '../prices'
import { StoreProductRow } from '../StoreProductRow'
import { storeOrder, usePayment } from './usePayment'

export const reads = storeOrder

/**
 * Holds text keys, not texts, so that they are translated on rendering and not once when the
 * module loads.
 */
interface Method {
  title: 'store.payment.cc.title' | 'store.payment.fpx.title'
  subtitle: 'store.payment.cc.subtitle' | 'store.payment.fpx.subtitle'
  image: ImageRequireSource
  /**
   * Sent to the server with the order, and also the key of the row, so no two methods may share
   * one.
   */
  bankId: number
}

const METHODS: Method[] = [
  {
    title: 'store.payment.cc.title',
    subtitle: 'store.payment.cc.subtitle',
    image: require('../../../resources/assets/credit-card.png'),
    bankId: 2,
  },
  {
    title: 'store.payment.fpx.title',
    subtitle: 'store.payment.fpx.subtitle',
    image: require('../../../resources/assets/fpx.png'),
    bankId: 16,
  },
]

/** Lets the buyer choose how to pay for a product. What costs nothing is bought at once. */
export default function StorePaymentContainer(order: ValueOf<typeof storeOrder>) {
  const { item, finalAmount } = order
  const { title } = item
  const { busy, buy } = usePayment(order)
  const goBack = useGuardedBack(false)

  const buyForNothing = useEffectEvent(() => {
    // Both must hold: a final amount of zero on an item without a discount buys nothing by itself,
    // and the buyer still has to choose a row.
    if (centsOf(finalAmount) === 0 && hasDiscount(item)) void buy()
  })
  // Runs on mounting only, so later changes to the order don't start another purchase.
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
              // Logged before `buy`, so a press counts even when `buy` returns at once because it
              // is busy. The value is the translated title and varies with the language.
              firebaseLogEvent('click_payment_services', { payment_type: t(texts.title) })
              void buy(bankId)
            }}
          />
        ))}
      </ScrollView>
    </ScreenLayout>
  )
}
