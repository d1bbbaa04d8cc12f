import { StyleSheet } from 'react-native'

import { AppText } from './AppText'
import { colors } from './colors'

/** A few words on a colour that says the same. */
export const Chip = ({ text, color }: { text: string; color: string }) => (
  <AppText textStyle={[styles.chip, { backgroundColor: color }]}>{text}</AppText>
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
    color: colors.velmoraWhite,
  },
})
