/*
 * Draws a centred white text on a coloured strip, orange unless the caller names another colour.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../ui/AppText'
import { colors } from '../ui/colors'

interface Props {
  text: string
  color?: string
}

/** The strip under a header that says what is special about the screen. */
export function HeaderStrip({ text, color = colors.velmoraOrange }: Props) {
  return (
    <View style={[styles.strip, { backgroundColor: color }]}>
      <AppText numberOfLines={2} textStyle={styles.text}>
        {text}
      </AppText>
    </View>
  )
}

/**
 * A minimum height, not a fixed one, lets the strip grow for a second line; a longer text is cut
 * there.
 */
const styles = StyleSheet.create({
  strip: { minHeight: 32, justifyContent: 'center', paddingVertical: 7, paddingHorizontal: 20 },
  text: { fontSize: 14, fontWeight: '600', textAlign: 'center', color: colors.velmoraWhite },
})
