/*
 * Holds the parts that describe a product or purchase: a header with picture and price, named
 * facts, the expiry date and the instructions. They are plain functions of their props, without
 * state or requests. Parts with nothing to say draw nothing, so a screen can place them without
 * checking for empty texts. `writeExpiry` and `writeSteps` are exported as well, for screens that
 * need the same wording in a row or a shared message.
 */
import { StyleSheet, View } from 'react-native'

import { day } from '../../api/readers'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Heading } from '../../ui/Heading'
import { RichText } from '../../ui/RichText'
import { WareBadge, WarePrice } from './PriceLine'
import { centsOf } from './prices'
import type { Ware } from './StoreProduct'
import { WarePicture } from './StoreProductRow'

/** What a product or purchase is, and what it costs. */
export function WareHeader({ ware }: { ware: Ware }) {
  const { subcategory, title, maxDiscount } = ware
  // The cap is shown just for a free amount and only above zero. "5" gives 500 cents and shows
  // "RM5"; "0.00" gives 0, and an unreadable text gives NaN, which is not greater than 0 either,
  // so both show nothing.
  const hasCap = ware.isDynamicAmount && centsOf(maxDiscount) > 0
  return (
    <View style={styles.header}>
      <WarePicture image={ware.image} />
      <View style={styles.texts}>
        {subcategory ? <AppText textStyle={styles.small}>{subcategory}</AppText> : null}
        <AppText textStyle={styles.title}>{title}</AppText>
        <WarePrice ware={ware} />
        <View style={styles.badge}>
          <WareBadge ware={ware} />
        </View>
        {hasCap ? (
          <AppText textStyle={styles.cap}>
            {t('store.product_detail.max_discount', { amount: `RM${maxDiscount}` })}
          </AppText>
        ) : null}
      </View>
    </View>
  )
}

/** A named fact, such as a date. */
export const Fact = ({ name, value }: { name: string; value: string }) =>
  value ? (
    <View style={styles.fact}>
      <AppText textStyle={styles.small}>{name}</AppText>
      <AppText selectable>{value}</AppText>
    </View>
  ) : null

/** "31/12/2026" for "2026-12-31 23:59:59"; anything else as it came. */
export const writeExpiry = (date: string): string => day(date).split('-').reverse().join('/') || date

/**
 * Leaves the empty case to `Fact`, which draws nothing without a value.
 */
export const ExpiryDate = ({ date }: { date: string }) => (
  <Fact name={t('store.expiry_date')} value={writeExpiry(date)} />
)

/** The instructions as markup: each line of theirs stands for itself. */
export const writeSteps = (text: string): string => text.replace(/\n/g, '<br>')

/** How to use what was bought. */
export const Instructions = ({ text }: { text: string }) =>
  text.trim() ? (
    <View style={styles.instructions}>
      <Heading textStyle={styles.instructionsTitle}>{t('store.product_detail.instruction')}</Heading>
      <RichText text={writeSteps(text)} textStyle={styles.instruction} />
    </View>
  ) : null

/**
 * `flex: 1` gives the texts the width that the picture leaves, so that a long title wraps beside
 * it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1, minWidth: 0, gap: 6 },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
  title: { fontSize: 16, fontWeight: '700' },
  badge: { flexDirection: 'row' },
  cap: { fontSize: 12, color: colors.velmoraLinkBlue },
  fact: { gap: 4 },
  instructions: { gap: 10, padding: 16, borderWidth: 1, borderRadius: 6, borderColor: colors.velmoraBorderGrey },
  instructionsTitle: { fontSize: 14, fontWeight: '700' },
  instruction: { fontSize: 12 },
})
