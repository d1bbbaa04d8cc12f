import { StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'

interface Props {
  text: string
  /** Says the same as the text on it. */
  color: string
  textColor?: string
}

/** A few words on a coloured ground. */
export const Chip = ({ text, color, textColor = colors.velmoraWhite }: Props) => (
  <AppText textStyle={[styles.chip, { color: textColor, backgroundColor: color }]}>{text}</AppText>
)

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'center',
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: '600',
  },
})
