import { StyleSheet, View, type ViewStyle } from 'react-native'

/** Takes every touch, unseen: over all that lies below, or in the given place. */
export const TouchShield = ({ style }: { style?: ViewStyle }) => (
  // Phones make no view of what shows nothing, unless they are told to.
  <View collapsable={false} style={[styles.shield, style]} />
)

const styles = StyleSheet.create({
  // Also over a menu, which lies above the backdrop that comes after it.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
})
