import { StyleSheet, View, type ViewProps } from 'react-native'

/** Takes every touch, unseen: over all that lies below, or in the given place. */
export const TouchShield = ({ style, ...props }: ViewProps) => (
  // Phones make no view of what shows nothing, unless they are told to.
  <View {...props} collapsable={false} style={[styles.shield, style]} />
)

const styles = StyleSheet.create({
  // Menus and headers lie above their neighbours.
  shield: { ...StyleSheet.absoluteFill, zIndex: 1, pointerEvents: 'auto' },
})
