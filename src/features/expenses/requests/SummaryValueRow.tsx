/*
 * Sets a heading and its figure at opposite ends of one row.
 */
import { StyleSheet, View } from 'react-native'

import { AppText } from '../../../ui/AppText'

interface Props {
  heading: string
  content?: string | number | null
  /** For a sum. */
  isBold?: boolean
}

/** A figure of a claim, with its heading at the left. */
export const SummaryValueRow = ({ heading, content, isBold }: Props) => (
  <View style={styles.row}>
    <AppText textStyle={[styles.text, isBold && styles.bold]}>{heading}</AppText>
    <AppText textStyle={[styles.text, styles.bold, styles.content]}>{content}</AppText>
  </View>
)

/**
 * `isBold` changes the heading alone, since the figure is bold in any case. `flexShrink` lets a
 * long figure wrap within the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 6 },
  text: { fontSize: 14 },
  bold: { fontWeight: '700' },
  content: { flexShrink: 1, textAlign: 'right' },
})
