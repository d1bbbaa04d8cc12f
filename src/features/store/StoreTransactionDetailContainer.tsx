/*
 * Shows one purchase, lets the user copy or share its codes, and lets them mark a voucher as used.
 * The screen gets just an id and loads the purchase itself, so everything below hangs on
 * `transaction`: its failure gives a retry, its data gives the facts, the codes and the button.
 * Marking as used asks first, sends the redeem, and then reports that records may have changed,
 * which this screen and the list of purchases both listen to. No state is changed locally; the
 * button follows what the server says after the reload.
 */
import * as Clipboard from 'expo-clipboard'
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { servicesActionExecute } from '../../actions/services'
import type { Id } from '../../api/byValue'
import { recordsMayHaveChanged, useRecordChanges } from '../../api/recordChanges'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { useLoad } from '../../api/useLoad'
import { firebaseLogEvent } from '../../platform/analytics'
import { announce } from '../../platform/announce'
import { useScene } from '../../platform/navigation'
import { shareText } from '../../platform/sharing'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { BottomButtonBar } from '../../ui/BottomButtonBar'
import { colors } from '../../ui/colors'
import { confirm, notify, notifyFailure } from '../../ui/dialogs'
import { LoadFailure } from '../../ui/LoadFailure'
import { readPlainText } from '../../ui/readMarkup'
import { ScreenLayout } from '../../ui/ScreenLayout'
import { Touchable } from '../../ui/Touchable'
import { useGuardedBack } from '../../ui/useGuardedBack'
import { type StoreTransaction, storeTransaction, voucherState } from './StoreProduct'
import { ExpiryDate, Fact, Instructions, WareHeader, writeSteps } from './WareDetails'

/**
 * The label for "available" names the action that the button offers. The other two name a state,
 * and they appear on a disabled button.
 */
const buttonNames = {
  available: 'store.transaction.mark_use',
  used: 'store.transaction.used',
  redeemed: 'store.transaction.redeemed',
} as const

/** One purchase, with the codes that it has brought. */
export default function StoreTransactionDetailContainer({ item }: { item: { id: Id } }) {
  const scene = useScene()
  const { busy, call, callQuietly } = useCall()
  // A reply can be well formed and still hold no purchase. One without an id is turned into a
  // failure here, so that the user gets a message and a retry instead of an empty page. The check
  // has to follow `as(storeTransaction)`, which gives `data` the shape that it looks at.
  const transaction = useLoad(() =>
    callQuietly(servicesActionExecute, 'get_transaction', { id: encodeURIComponent(item.id) })
      .then(as(storeTransaction))
      .then((reply) => (reply.ok && !reply.data.id ? { ok: false, message: t('common.please_retry') } : reply)),
  )
  useRecordChanges(transaction.reload)
  const product = transaction.data
  // The list may not be open, for instance when another screen led here. Then it replaces this
  // screen and begins with tab 0, the vouchers.
  const goBack = useGuardedBack(false, () => {
    if (!scene.closeTo('StoreTransactionContainer')) scene.replace('StoreTransactionContainer', { screen: 0 })
  })

  // Goes from question to request to report. Nothing is sent unless the user confirms, and a
  // failure is told only after the change has been reported.
  async function _markAsUsed(): Promise<void> {
    firebaseLogEvent('click_used_voucher_details_services')
    const isSure = await confirm(t('store.transaction.voucher'), {
      note: t('store.transaction.mark_button'),
      confirmText: t('common.confirm'),
    })
    // Logged before the early return, so that a cancelled question is counted as well.
    firebaseLogEvent(`click_${isSure ? 'confirm' : 'cancel'}_used_voucher_details_services`)
    if (!isSure) return
    // `call` is used here and `callQuietly` for loading; the `busy` flag next to them is joined
    // with `transaction.isAwaited` for the layout.
    const reply = await call(servicesActionExecute, 'post_redeem', { id: item.id })
    // It may have arrived, or somebody has been faster.
    recordsMayHaveChanged(reply)
    // Comes after the report, because waiting for the user to close the message would hold back
    // the reload.
    if (!reply.ok) await notifyFailure(reply)
  }

  // The instructions take the same way as on the page: `writeSteps` first turns line breaks into
  // markup, and then `readPlainText` reads the whole as markup. In the other order, the "<br>"
  // marks would end up in the shared text.
  function shareVoucherDetails({ title, voucher, instructions }: StoreTransaction) {
    return shareText(
      t('store.transaction.voucher_message', {
        title,
        voucher,
        instructions: readPlainText(writeSteps(instructions)),
      }),
      title,
    )
  }

  return (
    <ScreenLayout
      title={t('store.transaction.voucher')}
      busy={busy || transaction.isAwaited}
      onBack={goBack}
      actions={product?.voucher ? [{ label: 'Share', onPress: () => void shareVoucherDetails(product) }] : []}
      firebase={{
        sceneName: 'services_voucher_details_screen',
        className: 'ServicesVoucherDetailsScreen',
        logEvent: 'view_voucher_details_services',
      }}
    >
      <ScrollView contentContainerStyle={styles.page}>
        {transaction.failure ? <LoadFailure message={transaction.failure} onRetry={transaction.reload} /> : null}
        {product ? (
          <>
            <WareHeader ware={product} />
            <Fact name={t('store.transaction.date')} value={product.txn_date} />
            <ExpiryDate date={product.expiryDate} />
            {product.isEtu ? (
              <Fact name={t('store.transaction.account')} value={product.accountNumber} />
            ) : (
              <>
                <CopyableCodeField
                  title={t('store.transaction.pin')}
                  value={product.voucher}
                  event="click_copy_voucher_details_services"
                />
                <CopyableCodeField
                  title={t('store.transaction.security_code')}
                  value={product.securityPin}
                  event="click_copy_pin_details_services"
                />
              </>
            )}
            <Instructions text={product.instructions} />
          </>
        ) : null}
      </ScrollView>
      {product?.isPin ? (
        <BottomButtonBar
          buttons={[
            {
              text: t(buttonNames[voucherState(product)]),
              disabled: voucherState(product) !== 'available',
              // Reached only while the voucher is "available", as the button is disabled in the
              // other states. The whole bar is there just for purchases with `isPin`.
              onPress: () => void _markAsUsed(),
            },
          ]}
        />
      ) : null}
    </ScreenLayout>
  )
}

/**
 * What one code field needs. An empty `value` is allowed and makes the field vanish, so the caller
 * passes both codes without checking them.
 */
interface CodeProps {
  title: string
  value: string
  /** What analytics hears when it is copied. */
  event: string
}

/** A code that a tap puts on the clipboard. */
function CopyableCodeField({ title, value, event }: CodeProps) {
  // Each field has its own flag, so copying the PIN doesn't mark the security code as copied. It
  // isn't set back while the field stays mounted.
  const [isCopied, setIsCopied] = useState(false)
  // Has to stay below `useState`: React needs the same hooks in each render, and the value may be
  // empty in one and filled in the next.
  if (!value) return null

  // The event is logged for the tap, whether or not the copying succeeds.
  async function copy(code: string): Promise<void> {
    firebaseLogEvent(event)
    // A rejected promise and an answer of false end the same way, in the message to try again. The
    // field says "copied" only after a true answer.
    const isDone = await Clipboard.setStringAsync(code).catch(() => false)
    if (!isDone) return notify(t('common.please_retry'))
    setIsCopied(true)
    announce(t('common.copied'))
  }

  return (
    <View style={styles.code}>
      <AppText textStyle={styles.codeTitle}>{title}</AppText>
      <Touchable role="button" onPress={() => void copy(value)} style={[styles.box, isCopied && styles.copied]}>
        <AppText textStyle={styles.value}>{value}</AppText>
        <AppText textStyle={styles.copy}>{t(isCopied ? 'common.copied' : 'common.copy')}</AppText>
      </Touchable>
    </View>
  )
}

/**
 * `copied` is laid over `box` and changes just its colours, so the field keeps its size when it is
 * tapped.
 */
const styles = StyleSheet.create({
  page: { gap: 20, padding: 20 },
  code: { gap: 6 },
  codeTitle: { fontSize: 12, color: colors.velmoraTagFontGrey },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: colors.velmoraBorderDarkGrey,
  },
  copied: { borderColor: colors.velmoraOrange, backgroundColor: colors.velmoraLightOrange },
  value: { flex: 1, minWidth: 0, fontSize: 15, fontWeight: '600' },
  copy: { fontSize: 13, fontWeight: '600', color: colors.velmoraLinkBlue },
})
