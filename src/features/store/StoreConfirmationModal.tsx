/*
 * Asks the user to confirm a payment and names its total in the question. Where a breakdown is
 * wanted, rows for the original price, the discount and the total follow. It keeps no state: the
 * caller says when it is visible and gets the answer.
 */
import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { CustomModal } from '../../ui/CustomModal'
import { showCents, type Sum } from './prices'

interface Props {
  visible: boolean
  title: string
  /**
   * All three figures are in cents and shown as they come, with nothing calculated here. The
   * caller has to see that they agree: a base of 1000 less a discount of 100 needs a total of 900.
   */
  sum: Sum
  /** It has a discount, whose part in the sum is shown. */
  showBreakdown: boolean
  /**
   * Gets true only for a confirmation. Since visible comes from the caller, it is also the caller
   * who has to close the dialog after either answer.
   */
  onAnswer: (confirmed: boolean) => void
}

/**
 * Takes whole cents, not an amount in ringgit: nine ringgit are passed as 900.
 */
const ringgit = (cents: number) => `${t('currency.rm')}${showCents(cents)}`

/** Names the price before anything is paid. */
export function StoreConfirmationModal({ visible, title, sum, showBreakdown, onAnswer }: Props) {
  return (
    <CustomModal
      visible={visible}
      headerText={t('store.confirmation')}
      confirmText={t('common.confirm')}
      onAnswer={onAnswer}
      message={
        <AppText textStyle={styles.question}>
          {t('store.product_detail.confirm_action', { action: t('store.pay') })}{' '}
          <AppText textStyle={styles.price}>{ringgit(sum.total)}</AppText>{' '}
          {t('store.product_detail.confirm_account', { account: title })}
        </AppText>
      }
    >
      {showBreakdown ? (
        <>
          <Row title={t('store.original')} value={ringgit(sum.base)} />
          <Row title={t('store.discount')} value={ringgit(sum.discount)} />
          <View style={styles.divider} />
          <Row title={t('common.total')} value={ringgit(sum.total)} isTotal />
        </>
      ) : null}
    </CustomModal>
  )
}

/**
 * Without isTotal the second style is undefined, which React Native ignores, so the value keeps
 * its plain look.
 */
const Row = ({ title, value, isTotal }: { title: string; value: string; isTotal?: boolean }) => (
  <View style={styles.row}>
    <AppText textStyle={styles.rowTitle}>{title}</AppText>
    <AppText textStyle={[styles.value, isTotal && styles.price]}>{value}</AppText>
  </View>
)

const styles = StyleSheet.create({
  question: { marginTop: 8, marginBottom: 12, fontSize: 15, lineHeight: 22, textAlign: 'center' },
  price: { fontWeight: '700', color: colors.velmoraFontBlue },
  row: { flexDirection: 'row', gap: 12, paddingVertical: 6 },
  rowTitle: { flex: 1, fontSize: 14 },
  value: { fontSize: 14, fontWeight: '500' },
  divider: { height: 1, marginVertical: 6, backgroundColor: colors.velmoraBorderGrey },
})
