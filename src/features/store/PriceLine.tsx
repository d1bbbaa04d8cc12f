import { StyleSheet, View } from 'react-native'

import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { Chip } from '../../ui/Chip'
import { colors } from '../../ui/colors'
import { SpokenText } from '../../ui/SpokenText'
import { hasDiscount, shownPrice } from './prices'
import type { Ware } from './StoreProduct'

interface Props {
  /** Before the discount, where there is one. */
  original?: string
  price?: string
}

/** "RM 10.00", struck through where it isn't the price any more, and "RM 9.00". */
export const PriceLine = ({ original, price }: Props) => (
  <View style={styles.line}>
    {original ? (
      <SpokenText spoken={`${t('store.original')} RM ${original}`} textStyle={styles.original}>
        {`${t('currency.rm')} ${original}`}
      </SpokenText>
    ) : null}
    {price ? <AppText textStyle={styles.price}>{`${t('currency.rm')} ${price}`}</AppText> : null}
  </View>
)

/** The price of a product or purchase; none where the buyer chooses it. */
export function WarePrice({ ware }: { ware: Ware }) {
  if (ware.isDynamicAmount) return null
  return (
    <PriceLine
      original={hasDiscount(ware) ? shownPrice(ware.originalAmount) : undefined}
      price={shownPrice(ware.amount)}
    />
  )
}

/** "10% OFF", "RM5 OFF" */
function generateDiscountText({ discount, discountType }: Ware): string {
  const size = discountType === 'PERCENT' ? `${discount}%` : `${t('currency.rm')}${discount}`
  return `${size} ${t('store.off').toUpperCase()}`
}

/** Says that a product is sold out or has a discount. */
export function WareBadge({ ware }: { ware: Ware }) {
  if (ware.outOfStock) return <Chip text={t('store.sold')} color={colors.velmoraTagFontGrey} />
  if (!hasDiscount(ware)) return null
  return <Chip text={generateDiscountText(ware)} color={colors.velmoraOrange} textColor={colors.velmoraBlack} />
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  original: { fontSize: 13, textDecorationLine: 'line-through', color: colors.velmoraTagFontGrey },
  price: { fontSize: 13, fontWeight: '600', color: colors.velmoraFontBlue },
})
