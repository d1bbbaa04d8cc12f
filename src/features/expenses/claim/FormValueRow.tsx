import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'

import { AppText } from '../../../ui/AppText'

interface Props {
  title: string
  value?: string
  /** Its title stands out as the value does. */
  isSum?: boolean
  /** Stands in place of the value, such as buttons that change it. */
  rightElement?: ReactNode
  valueStyle?: StyleProp<TextStyle>
}

/** A line with its title on the left and its value on the right. */
export const FormValueRow = ({ title, value, isSum, rightElement, valueStyle }: Props) => (
  <View style={[styles.row, rightElement ? styles.above : null]}>
    <AppText textStyle={[styles.title, isSum && styles.sum]}>{title}</AppText>
    {rightElement ?? <AppText textStyle={[styles.value, valueStyle]}>{value}</AppText>}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  // The buttons reach over the next line.
  above: { zIndex: 1 },
  title: { flex: 1, fontSize: 14 },
  sum: { fontWeight: '700' },
  value: { maxWidth: '60%', fontSize: 14, fontWeight: '700', textAlign: 'right' },
})
