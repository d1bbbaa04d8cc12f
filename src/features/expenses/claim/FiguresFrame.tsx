import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { colors } from '../../../ui/colors'

/** Holds the sums of a claim together with what they follow from. */
export const FiguresFrame = ({ children }: { children: ReactNode }) => <View style={styles.frame}>{children}</View>

const styles = StyleSheet.create({
  frame: {
    marginVertical: 8,
    padding: 12,
    gap: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.velmoraBorderGrey,
  },
})
