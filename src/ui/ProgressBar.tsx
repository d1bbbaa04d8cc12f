/*
 * Draws a bar filled to a share of its width, and gives assistive technology the same number.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { colors } from './colors'

interface Props {
  /** 0 to 100. */
  percentage: number
  color?: string
  style?: StyleProp<ViewStyle>
}

export const ProgressBar = ({ percentage, color = colors.velmoraOrange, style }: Props) => (
  <View role="progressbar" aria-valuenow={percentage} style={[styles.track, style]}>
    <View style={{ flex: 1, width: `${percentage}%`, backgroundColor: color }} />
  </View>
)

/**
 * The hidden overflow trims the fill to the track's rounded corners, and cuts off what a
 * percentage above 100 would add.
 */
const styles = StyleSheet.create({
  track: { height: 8, borderRadius: 6, overflow: 'hidden', backgroundColor: colors.velmoraBorderGrey },
})
