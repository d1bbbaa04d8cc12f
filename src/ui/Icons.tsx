import { Text, type ColorValue, type TextProps } from 'react-native'
import { glyphs, type Glyph } from './glyphs'

type Props = Omit<TextProps, 'children'> & { name: Glyph; size?: number; color?: ColorValue }

/** A picture of the icon font. Screen readers skip it: the control around it says what it does. */
export function Icons({ name, size, color, style, ...text }: Props) {
  return (
    <Text
      allowFontScaling={false}
      aria-hidden
      {...text}
      style={[{ fontFamily: 'Tavlo-Fonticon', fontWeight: 'normal', fontSize: size, color }, style]}
    >
      {glyphs[name]}
    </Text>
  )
}
