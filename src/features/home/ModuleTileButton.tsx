/*
 * Draws one module as a button, either as a white box with picture and title inside or as a small
 * round picture with the title below. The presence of `large` chooses between them, and both pass
 * the remaining props on to the `Touchable`.
 */
import type { ComponentProps } from 'react'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { Picture } from '../../ui/Picture'
import { Touchable } from '../../ui/Touchable'
import { useIsBranded } from '../../ui/useIsBranded'

/**
 * Taking the prop types from `Touchable` keeps them in step with it. The favourites editor needs
 * `ref` to move the focus and the accessibility actions to move tiles.
 */
type Pressable = ComponentProps<typeof Touchable>

interface Props extends Pick<Pressable, 'ref' | 'onPress' | 'accessibilityActions' | 'onAccessibilityAction'> {
  title: string
  img: ImageRequireSource
  /** The sides of a large box and of the picture in it; without it the tile is small. */
  large?: { box: number; picture: number }
}

/** The picture of a module with its name. Companies with their own branding get it in plain grey. */
export function ModuleTileButton({ title, img, large, ...pressable }: Props) {
  const isBranded = useIsBranded()
  const side = large?.picture ?? 28
  // Made once for both shapes. A tint recolours the whole picture, and `undefined` leaves its own
  // colours.
  const picture = <Picture source={img} size={side} tintColor={isBranded ? colors.velmoraTagFontGrey : undefined} />
  if (large) {
    return (
      <Touchable role="button" {...pressable} style={[styles.box, { width: large.box, height: large.box }]}>
        {picture}
        <AppText numberOfLines={2} textStyle={styles.largeTitle}>
          {title}
        </AppText>
      </Touchable>
    )
  }
  return (
    <Touchable role="button" {...pressable} style={styles.tile}>
      <View style={styles.circle}>{picture}</View>
      <AppText numberOfLines={2} textStyle={styles.title}>
        {title}
      </AppText>
    </Touchable>
  )
}

const shadow = '0 1px 6px rgba(43, 43, 43, 0.16)'

/**
 * A small tile is 84 high: the circle of 48, a gap of 6 and two title lines of 13 make 80. The
 * placeholder grid and `TILE_HEIGHT` in the favourites editor use the same 84 and have to change
 * with it.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 4,
    borderRadius: 10,
    backgroundColor: colors.velmoraWhite,
    boxShadow: shadow,
  },
  largeTitle: { fontSize: 14, textAlign: 'center' },
  tile: { width: '100%', height: 84, alignItems: 'center', gap: 6 },
  circle: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: colors.velmoraWhite,
    boxShadow: shadow,
  },
  title: { fontSize: 10, lineHeight: 13, textAlign: 'center' },
})
