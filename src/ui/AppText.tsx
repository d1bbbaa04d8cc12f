import { type StyleProp, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native'

import { colors } from './colors'

interface Props extends TextProps {
  /** Laid over the base style; `style` replaces it altogether. */
  textStyle?: StyleProp<TextStyle>
}

/** Every text of the application. */
export function AppText({ textStyle, ...rest }: Props) {
  return <Text allowFontScaling={false} textBreakStrategy="simple" style={[styles.base, textStyle]} {...rest} />
}

const styles = StyleSheet.create({
  base: {
    fontFamily: 'Roboto',
    fontWeight: '400',
    fontSize: 16,
    color: colors.velmoraBlack,
    includeFontPadding: false,
    textAlignVertical: 'center',
  },
})
