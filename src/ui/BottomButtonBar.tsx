import { type ReactNode, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { catchSecondTap } from '../platform/taps'
import { AppText } from './AppText'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

export interface BarButton {
  text: string
  onPress: () => void
  iconName?: Glyph
  /** White with a border; the colour is then that of the text. */
  outlined?: boolean
  color?: string
  disabled?: boolean
}

interface Props {
  /** One, or two side by side. */
  buttons: BarButton[]
  /** Stands above the buttons. */
  children?: ReactNode
}

/** The foot of a form or summary, with what can be done there. */
export function BottomButtonBar({ buttons, children }: Props) {
  // It may come, or get another button, just where the user has tapped.
  useEffect(catchSecondTap, [buttons.length])

  return (
    <View style={styles.bar}>
      {children}
      <View style={styles.buttons}>
        {buttons.map((button, place) => (
          // One that gets another word, as at the end of a break, keeps the focus.
          <BottomButton key={place} {...button} />
        ))}
      </View>
    </View>
  )
}

function BottomButton({ text, onPress, iconName, outlined, color, disabled }: BarButton) {
  const textColor = outlined ? (color ?? colors.velmoraTextGrey) : colors.velmoraWhite
  const look = outlined ? styles.outlined : { backgroundColor: color ?? colors.velmoraCyanBlue }
  return (
    <Touchable
      role="button"
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, look, disabled && styles.disabled]}
    >
      {iconName ? <Icons name={iconName} size={16} color={textColor} /> : null}
      <AppText textStyle={[styles.text, { color: textColor }]}>{text}</AppText>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  bar: {
    padding: 10,
    gap: 10,
    borderTopWidth: 1,
    borderColor: colors.velmoraBorderGrey,
    backgroundColor: colors.velmoraWhite,
  },
  buttons: { flexDirection: 'row', gap: 10 },
  button: {
    flex: 1,
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 4,
  },
  outlined: { borderWidth: 1, borderColor: colors.velmoraFontGrey },
  disabled: { opacity: 0.5 },
  text: { flexShrink: 1, fontWeight: '700', textAlign: 'center' },
})
