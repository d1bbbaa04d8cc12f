/*
 * Draws a horizontal rule with a text in its middle. The two lines share the width that the text
 * leaves, half each through `flex: 1`, which keeps the text centred.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'

/** Stands between two ways to sign in. */
export function OrLine({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <View style={styles.line} />
      <AppText textStyle={styles.text}>{text}</AppText>
      <View style={styles.line} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.velmoraBorderDarkGrey },
  text: { fontSize: 12, color: colors.velmoraTagFontGrey },
})
