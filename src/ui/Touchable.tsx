import type { ComponentProps } from 'react'
import { Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

const ripple = { color: 'rgba(43, 43, 43, 0.12)', foreground: true }

interface Props extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>
}

/** All that can be tapped shows that it is pressed: with a ripple on Android, by fading elsewhere. */
export function Touchable({ style, ...props }: Props) {
  return (
    <Pressable
      {...props}
      android_ripple={ripple}
      style={({ pressed }) => [style, pressed && Platform.OS !== 'android' && styles.pressed]}
    />
  )
}

const styles = StyleSheet.create({ pressed: { opacity: 0.6 } })
