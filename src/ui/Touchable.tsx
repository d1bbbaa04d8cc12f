import type { ComponentProps } from 'react'
import { Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

const ripple = { color: 'rgba(43, 43, 43, 0.12)', foreground: true }

interface Props extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>
}

/**
 * All that can be tapped shows that it is pressed: with a ripple on Android; elsewhere a text or glyph fades, and what
 * has a surface of its own darkens, since the screen behind would shine through it.
 */
export function Touchable({ style, ...props }: Props) {
  const { backgroundColor, borderRadius } = StyleSheet.flatten([style])
  const pressedStyle = Platform.OS === 'android' ? null : backgroundColor ? styles.darkened : styles.faded
  return (
    <Pressable
      {...props}
      {...roleHere(props)}
      // Of what is hidden, an iPhone leaves out only the content by itself.
      accessible={!props['aria-hidden']}
      android_ripple={ripple}
      style={({ pressed }) => [borderRadius ? styles.clipped : null, style, pressed && pressedStyle]}
    />
  )
}

/** What replaces the given role or state, where this platform doesn't know it. */
function roleHere({ role, 'aria-selected': isSelected }: Props) {
  // A browser knows no selected buttons, only pressed ones.
  if (Platform.OS === 'web' && role === 'button') return { 'aria-selected': undefined, 'aria-pressed': isSelected }
  // An iPhone would read these as plain text. Tick boxes and options it names by itself.
  if (Platform.OS === 'ios' && (role === 'tab' || role === 'menuitem')) return { role: 'button' } as const
}

const styles = StyleSheet.create({
  // Android draws the ripple as a rectangle, and clips it to round corners only where it clips the content. The
  // control's own shadow belongs to its background and stays; that of its content would be cut off.
  clipped: { overflow: 'hidden' },
  faded: { opacity: 0.6 },
  darkened: { filter: 'brightness(0.92)' },
})
