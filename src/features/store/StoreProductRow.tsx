import type { ReactNode } from 'react'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Icons } from '../../ui/Icons'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import { WareBadge, WarePrice } from './PriceLine'
import type { StoreProduct } from './StoreProduct'

interface Props {
  image?: string | ImageRequireSource
  /** A few grey words above the name. */
  subHeader?: string
  name: string
  /** Stands in place of a price. */
  subtitle?: string
  /** Adds its price, and says whether it is sold out or has a discount. */
  product?: StoreProduct
  /** Stands at the right, in place of the arrow. */
  customRightElement?: ReactNode
  onPress?: () => void
}

/** A row of any list of the store. */
export const StoreProductRow = ({ image, subHeader, name, subtitle, product, customRightElement, onPress }: Props) => (
  <Touchable role="button" onPress={onPress} style={styles.row}>
    <WarePicture image={image} />
    <View style={styles.texts}>
      {subHeader ? <AppText textStyle={styles.small}>{subHeader}</AppText> : null}
      <AppText numberOfLines={2} textStyle={styles.name}>
        {name}
      </AppText>
      {subtitle ? <AppText textStyle={styles.small}>{subtitle}</AppText> : null}
      {product && !subtitle ? <WarePrice ware={product} /> : null}
    </View>
    {customRightElement ??
      (product ? <WareBadge ware={product} /> : <Icons name="arrow-right" size={16} color={colors.velmoraFontGrey} />)}
  </Touchable>
)

/** In its frame; a plain circle where there is none. */
export const WarePicture = ({ image }: Pick<Props, 'image'>) =>
  image ? <Picture source={image} style={styles.picture} /> : <View style={styles.circle} />

const styles = StyleSheet.create({
  row: {
    minHeight: 84,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderColor: colors.velmoraBorderGrey,
  },
  // Where less room is left, what stands at the right goes below.
  texts: { flexGrow: 1, flexBasis: 100, gap: 4 },
  small: { fontSize: 12, color: colors.velmoraTagFontGrey },
  name: { fontSize: 14, fontWeight: '600' },
  picture: { width: 56, height: 56, borderWidth: 1, borderRadius: 6, borderColor: colors.velmoraBorderGrey },
  circle: { width: 56, height: 56, borderRadius: 28, backgroundColor: colors.velmoraCyanBlue },
})
