import { Children, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Two items of a summary side by side, or one that has the line to itself. */
export const SummaryPair = ({ children }: { children: ReactNode }) => (
  <View style={styles.pair}>
    {Children.map(children, (item) => (item ? <View style={styles.item}>{item}</View> : null))}
  </View>
)

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: 12 },
  item: { flex: 1, minWidth: 0 },
})
