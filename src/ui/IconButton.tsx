/*
 * Draws a pressable row with a text and up to two glyphs, all in one colour. Whatever else the
 * caller passes goes on to `Touchable`, so presses, labels and disabling are handled there.
 */
import { type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props extends Omit<PressableProps, 'style' | 'children'> {
  buttonText: string
  iconName?: Glyph
  leftIconName?: Glyph
  textColor?: string
  customStyle?: StyleProp<ViewStyle>
}

/** The wide button at the end of a form. */
export function IconButton({ buttonText, iconName, leftIconName, textColor = colors.velmoraWhite, ...rest }: Props) {
  // Taken out so that it doesn't reach `Touchable` as a property of its own. It comes last in the
  // style list instead, and so wins over the button's own look and over the dimming when disabled.
  const { customStyle, ...pressable } = rest
  return (
    <Touchable role="button" {...pressable} style={[styles.button, pressable.disabled && styles.disabled, customStyle]}>
      {leftIconName ? <Icons name={leftIconName} size={15} color={textColor} /> : null}
      <AppText textStyle={[styles.text, { color: textColor }]}>{buttonText}</AppText>
      {iconName ? <Icons name={iconName} size={18} color={textColor} style={styles.rightIcon} /> : null}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: {
    minHeight: 56,
    paddingVertical: 8,
    paddingHorizontal: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    borderRadius: 10,
    backgroundColor: colors.velmoraOrange,
  },
  disabled: { opacity: 0.5 },
  text: { fontWeight: '700', textAlign: 'center' },
  rightIcon: { position: 'absolute', right: 20 },
})
