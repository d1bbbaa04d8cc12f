/*
 * Shows one product, gathers what an order needs and, once the buyer has agreed to the price,
 * hands it all to the payment scene. The product passed in is drawn at once, and gives way to its
 * newer copy when the load finds one. Product and typed amount together make `sum`, without which
 * the buy button is disabled and no confirmation is mounted. Pressing the button remembers the
 * total being asked about, and the question stands only as long as that is still the current
 * total.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { myContactsActionExecute } from '../../actions/myContacts'
import { isSame } from '../../api/byValue'
import { list, record, text, type ValueOf } from '../../api/readers'
import { useRecordChanges } from '../../api/recordChanges'
import { atHand } from '../../api/reply'
import { type Call, useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { Icons } from '../../ui/Icons'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { fetchProducts } from './fetchProducts'
import { centsOf, hasDiscount, readTypedAmount, showCents, sumOf, writeCents } from './prices'
import { StoreConfirmationModal } from './StoreConfirmationModal'
import { storeProduct } from './StoreProduct'
import { ExpiryDate, Instructions, WareHeader } from './WareDetails'

export const reads = record({ item: storeProduct })

/**
 * Counted in characters after trimming, spaces and dashes within the number included: eight keep
 * the button disabled, nine are enough.
 */
const SHORTEST_NUMBER = 9

/**
 * Reads both replies below, though they differ in shape: the personal one holds this list under
 * `contacts`, the one from work is the list itself.
 */
const contacts = list(record({ contact_no: text }))

/** The user's own number, which a refusal may bring, too, or else the one at work. */
async function fetchNumber(call: Call) {
  // Both are asked for at the same time, and their bodies are read without looking at `ok`, since
  // a refusal may carry a number as well.
  const [personal, work] = await Promise.all([
    call(myContactsActionExecute, 'get_userPersonalContact'),
    call(myContactsActionExecute, 'get_userWorkContact'),
  ])
  // Only the first personal contact counts. With an empty list `own` is undefined, and is left out
  // below.
  const [own] = record({ contacts })(personal.body?.data).contacts
  const known = [...(own ? [own] : []), ...contacts(work.body?.data)]
  // The order decides: a personal "  " is trimmed to nothing and skipped, so "123456789" from work
  // is taken. Where no number is left the result is an empty text, and the field starts out empty.
  return atHand(known.map(({ contact_no }) => contact_no.trim()).find(Boolean) ?? '')
}

/** One product, and what has to be known to buy it. */
export default function StoreProductDetailContainer({ item: known }: ValueOf<typeof reads>) {
  const { call } = useCall()
  // A recommended product has no `subCategoryId`; the request is then the one that the store's
  // home page makes.
  const shelf = useLoad(() => fetchProducts(call, known.subCategoryId))
  // An order may have been refused for its price.
  useRecordChanges(shelf.reload)
  // Falls back to the copy passed in while the load is under way, after a failure, and when the
  // product is no longer on the shelf. Price, stock and the fields to fill in all follow this
  // `item`, so they may change while the page is open.
  const item = shelf.data?.find(({ id }) => isSame(id, known.id)) ?? known
  const { title } = item
  const { data: knownNumber } = useLoad(() => fetchNumber(call))
  // Undefined means that the user hasn't touched the field; an empty text means that it was
  // cleared.
  const [typedNumber, setTypedNumber] = useState<string>()
  const [amount, setAmount] = useState('')
  const [account, setAccount] = useState('')
  /** The price that the user is being asked about, in cents. */
  const [askedPrice, setAskedPrice] = useState<number>()
  // With `||` the known number would come back as soon as the user had emptied the field.
  const number = typedNumber ?? knownNumber ?? ''
  // Worked out anew on each render, so a newer price counts at once, without the amount being
  // typed again.
  const sum = sumOf(item, amount)
  // The question is over once that has changed, even if it changes back.
  if (askedPrice !== undefined && askedPrice !== sum?.total) setAskedPrice(undefined)
  // The account matters only for products that go to one; for the others its field isn't even
  // shown.
  const isComplete = number.trim().length >= SHORTEST_NUMBER && (!item.isEtu || account.trim() !== '')
  // Chooses only the wording of the account field. Nothing that is ordered depends on it.
  const isReload = item.category === t('store.product_detail.prepaid_reloads')

  // Either answer ends the question and is logged; only a yes goes on to the payment.
  function answer(isSure: boolean) {
    setAskedPrice(undefined)
    firebaseLogEvent(isSure ? 'click_confirm_product_services' : 'click_cancel_product_services', {
      product_name: title,
    })
    if (!isSure || !sum) return
    // `amount` is the price before the discount and `finalAmount` the one after it, both turned
    // from cents into text: 100000 cents go as "1000.00". The payment scene compares the latter
    // with zero to tell whether the product is free.
    open('StorePaymentContainer', {
      item,
      amount: writeCents(sum.base),
      finalAmount: writeCents(sum.total),
      account: account.trim(),
      msisdn: number.trim(),
    })
  }

  return (
    <ScreenLayout
      headerText={title}
      firebase={{
        sceneName: `services_${title}_screen`,
        className: `Services${title}Screen`,
        logEvent: 'view_product_services',
        parameters: { product_name: title },
      }}
    >
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <WareHeader ware={item} />
        <ExpiryDate date={item.expiryDate} />
        {item.isDynamicAmount ? (
          <View>
            <FormTextInput
              heading={t('store.product_detail.amount')}
              placeholder={t('currency.rm')}
              inputMode="decimal"
              value={amount}
              onChangeText={(typed) => setAmount(readTypedAmount(typed, item.maxAmountCents))}
              onFocus={() => {
                // The amount has two forms: bare while it is being edited, and written out by
                // `showCents` on leaving the field. A typed 0 is emptied then, because `centsOf`
                // gives 0 for it.
                firebaseLogEvent('focus_enter_amount_dynamic_services')
                // A separator would be taken for the point once a few figures are gone.
                setAmount((shown) => shown.replaceAll(',', ''))
              }}
              onBlur={() => setAmount((typed) => (centsOf(typed) ? showCents(centsOf(typed)) : ''))}
            />
            <AppText textStyle={styles.hint}>
              {t('store.product_detail.range', {
                min: `RM${item.minAmountCents}`,
                max: `RM${item.maxAmountCents}`,
              })}
            </AppText>
          </View>
        ) : null}
        {item.isEtu ? (
          <FormTextInput
            heading={t(isReload ? 'store.product_detail.account_telco' : 'store.product_detail.account')}
            placeholder={t(
              isReload ? 'store.product_detail.account_telco_placeholder' : 'store.product_detail.account_placeholder',
            )}
            value={account}
            onChangeText={setAccount}
            onFocus={() => firebaseLogEvent('focus_enter_account_number_services')}
          />
        ) : null}
        <View>
          <View style={styles.phone}>
            <FormTextInput
              heading={t('store.phone.title')}
              placeholder={t('store.phone.placeholder')}
              inputMode="tel"
              autoComplete="tel"
              value={number}
              onChangeText={setTypedNumber}
              onFocus={() => {
                firebaseLogEvent('focus_enter_phone_number_services')
                // The known number may still be on its way, and would stand before what is typed.
                setTypedNumber(number)
              }}
              containerStyle={{ flex: 1 }}
            />
            <Touchable
              role="button"
              aria-label={`${t('store.phone.title')}, ${t('accessibility.details')}`}
              onPress={() => {
                firebaseLogEvent('click_more_info_phone_number')
                void notify(t('store.phone.title'), t('store.phone.description'))
              }}
              style={styles.info}
            >
              <Icons name="icon-information-line1" size={20} color={colors.velmoraLinkBlue} />
            </Touchable>
          </View>
          <AppText textStyle={styles.hint}>{t('store.phone.subtitle')}</AppText>
        </View>
        <Instructions text={item.instructions} />
      </ScrollView>
      {item.outOfStock ? null : (
        <BottomButtonBar
          buttons={[
            {
              text: t('store.buy'),
              disabled: !sum || !isComplete,
              onPress: () => {
                firebaseLogEvent('click_buy_product_services', { product_name: title })
                // This is what opens the confirmation. A total of 0 is a price like any other,
                // hence the comparisons with undefined elsewhere instead of a plain test for
                // truth.
                setAskedPrice(sum?.total)
              },
            },
          ]}
        />
      )}
      {sum ? (
        <StoreConfirmationModal
          visible={askedPrice !== undefined}
          title={title}
          sum={sum}
          showBreakdown={hasDiscount(item)}
          onAnswer={answer}
        />
      ) : null}
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({
  page: { gap: 24, padding: 20 },
  phone: { flexDirection: 'row', alignItems: 'flex-end' },
  info: { width: 44, height: 48, alignItems: 'flex-end', justifyContent: 'center' },
  hint: { marginTop: 6, fontSize: 12, color: colors.velmoraTagFontGrey },
})
