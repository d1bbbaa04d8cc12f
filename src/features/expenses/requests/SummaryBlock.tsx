import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { colors } from '../../../ui/colors'

/** Figures of a claim that belong together, below a line. */
export const SummaryBlock = ({ children }: { children: ReactNode }) => <View style={styles.block}>{children}</View>

const styles = StyleSheet.create({
  block: { marginTop: 8, paddingVertical: 8, borderTopWidth: 1, borderColor: colors.velmoraBorderGrey },
})
