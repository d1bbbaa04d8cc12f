import { StyleSheet, View } from 'react-native'

import { isOn } from '../../api/byValue'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { Chip } from '../../ui/Chip'
import { colors } from '../../ui/colors'
import { hasDiscount, hasFreeAmount, shownPrice } from './prices'
import { generateDiscountText, type StoreProduct, type StoreTransaction } from './StoreProduct'

interface Props {
  /** Before the discount, where there is one. */
  original?: string
  price?: string
}

/** "RM 10.00", struck through where it isn't the price any more, and "RM 9.00". */
export const PriceLine = ({ original, price }: Props) => (
  <View style={styles.line}>
    {original ? (
      <AppText aria-label={`${t('store.original')} RM ${original}`} textStyle={styles.original}>
        {`${t('currency.rm')} ${original}`}
      </AppText>
    ) : null}
    {price ? <AppText textStyle={styles.price}>{`${t('currency.rm')} ${price}`}</AppText> : null}
  </View>
)

/** The price of a product or purchase; none where the buyer chooses it. */
export function WarePrice({ ware }: { ware: StoreProduct | StoreTransaction }) {
  if (hasFreeAmount(ware)) return null
  return (
    <PriceLine
      original={hasDiscount(ware) ? shownPrice(ware.originalAmount) : undefined}
      price={shownPrice(ware.amount)}
    />
  )
}

/** Says that a product is sold out or has a discount. */
export function WareBadge({ ware }: { ware: StoreProduct | StoreTransaction }) {
  if ('outOfStock' in ware && isOn(ware.outOfStock))
    return <Chip text={t('store.sold')} color={colors.velmoraTagFontGrey} />
  const discount = generateDiscountText(ware)
  return discount ? <Chip text={discount} color={colors.velmoraOrange} /> : null
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  original: { fontSize: 13, textDecorationLine: 'line-through', color: colors.velmoraTagFontGrey },
  price: { fontSize: 13, fontWeight: '600', color: colors.velmoraFontBlue },
})
