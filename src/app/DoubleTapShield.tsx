import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type GestureResponderEvent, StyleSheet, View } from 'react-native'

import { current, onStackChange, SECOND_TAP } from '../platform/navigation'
import { TouchShield } from '../ui/TouchShield'

/** About as far from the first tap as the second may land, in each direction. */
const REACH = 40

/**
 * When a tap has brought another scene on top, the second of two quick ones would hit what lies at the same place there.
 * That place is covered for a moment; a tap anywhere else counts.
 */
export function DoubleTapShield({ children }: { children: ReactNode }) {
  const latest = useRef({ left: 0, top: 0 })
  const [covered, setCovered] = useState<typeof latest.current>()

  useEffect(() => {
    let scene = current()?.key
    let timer: ReturnType<typeof setTimeout>
    const stop = onStackChange(() => {
      const next = current()?.key
      if (next === scene) return
      scene = next
      setCovered(latest.current)
      clearTimeout(timer)
      timer = setTimeout(() => setCovered(undefined), SECOND_TAP)
    })
    return () => {
      stop()
      clearTimeout(timer)
    }
  }, [])

  function noteTap({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    latest.current = { left: pageX - REACH, top: pageY - REACH }
    return false
  }

  return (
    <View style={styles.frame} onStartShouldSetResponderCapture={noteTap}>
      {children}
      {covered ? <TouchShield style={[styles.place, covered]} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  place: { width: 2 * REACH, height: 2 * REACH },
})
