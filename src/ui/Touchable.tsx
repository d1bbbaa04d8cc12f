import type { ComponentProps } from 'react'
import { Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import '../platform/pressKeys'

const ripple = { color: 'rgba(43, 43, 43, 0.12)', foreground: true }

interface Props extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>
}

/**
 * All that can be tapped shows that it is pressed: with a ripple on Android; elsewhere a text or glyph fades, and what
 * has a surface of its own darkens, since the screen behind would shine through it.
 */
export function Touchable({ style, ...props }: Props) {
  const hasSurface = Boolean(StyleSheet.flatten([style]).backgroundColor)
  const pressedStyle = Platform.OS === 'android' ? null : hasSurface ? styles.darkened : styles.faded
  return (
    <Pressable
      {...props}
      // A selected button is what a browser calls a pressed one.
      {...(props.role === 'button' && { 'aria-pressed': props['aria-selected'] })}
      android_ripple={ripple}
      style={({ pressed }) => [styles.shape, style, pressed && pressedStyle]}
    />
  )
}

const styles = StyleSheet.create({
  // Android draws the ripple as a rectangle, and clips it to round corners only where it clips the content. The shadow
  // belongs to the background and stays.
  shape: { overflow: 'hidden' },
  faded: { opacity: 0.6 },
  darkened: { filter: 'brightness(0.92)' },
})
