import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface Props {
  onActivity: () => void
  children: ReactNode
}

/** Sees every touch before the screens do, and leaves it to them. */
export function ActivityObserver({ onActivity, children }: Props) {
  const observe = () => {
    onActivity()
    return false
  }
  return (
    <View style={styles.fill} onStartShouldSetResponderCapture={observe} onMoveShouldSetResponderCapture={observe}>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
