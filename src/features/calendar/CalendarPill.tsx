/*
 * Draws one word, cut to a single line, on a rounded ground in the colour that the caller gives.
 * The caller's style comes last in the array, so it can override both the shape and that colour.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'

interface Props {
  text: string
  color: string
  style?: StyleProp<TextStyle>
}

/** A word in white on a coloured ground, beside an event. */
export const CalendarPill = ({ text, color, style }: Props) => (
  <AppText numberOfLines={1} textStyle={[styles.pill, { backgroundColor: color }, style]}>
    {text}
  </AppText>
)

const styles = StyleSheet.create({
  pill: {
    height: 25,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    fontSize: 14,
    lineHeight: 25,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.velmoraWhite,
  },
})
