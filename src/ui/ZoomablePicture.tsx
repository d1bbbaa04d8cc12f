/*
 * Draws one picture from a shared `view` of scale and offset that pinch, drag and double tap all
 * write. Pinch and drag report totals since they began, so both copy `view` into `start` first and
 * compute from that copy.
 */
import { StyleSheet } from 'react-native'
import { Gesture, GestureDetector, GestureHandlerRootView } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

const LARGEST = 5
const DOUBLE_TAP = 2.5
const resting = { scale: 1, x: 0, y: 0 }

interface Props {
  uri: string
  resizeMode?: 'contain' | 'cover'
}

/** A picture that fits the screen and can be enlarged with two fingers or a double tap, and then moved. */
export default function ZoomablePicture({ uri, resizeMode = 'contain' }: Props) {
  const view = useSharedValue(resting)
  const start = useSharedValue(resting)
  const remember = () => {
    'worklet'
    start.set(view.get())
  }

  const pinch = Gesture.Pinch()
    .onStart(remember)
    .onUpdate(({ scale }) => {
      const wanted = start.get().scale * scale
      // From scale 2, a pinch of 3 wants 6 and gets 5. Spreading `view` keeps the offset that a
      // simultaneous drag writes.
      view.set({ ...view.get(), scale: Math.min(LARGEST, Math.max(1, wanted)) })
    })
    .onEnd(() => {
      // At scale 1 a drag moves nothing, so a picture left off centre would stay there.
      if (view.get().scale === 1) view.set(withTiming(resting))
    })
  const drag = Gesture.Pan()
    .onStart(remember)
    .onUpdate(({ translationX, translationY }) => {
      const { scale, x, y } = start.get()
      if (scale > 1) view.set({ ...view.get(), x: x + translationX, y: y + translationY })
    })
  const doubleTap = Gesture.Tap()
    .numberOfTaps(2)
    .onEnd(() => {
      view.set(withTiming(view.get().scale > 1 ? resting : { ...resting, scale: DOUBLE_TAP }))
    })

  const style = useAnimatedStyle(() => {
    const { scale, x, y } = view.get()
    // Moving comes before scaling, so a drag of 10 moves the picture by 10 at any scale.
    return { transform: [{ translateX: x }, { translateY: y }, { scale }] }
  })

  return (
    <GestureHandlerRootView style={styles.screen}>
      <GestureDetector gesture={Gesture.Simultaneous(pinch, drag, doubleTap)}>
        <Animated.Image source={{ uri }} resizeMode={resizeMode} style={[styles.screen, style]} />
      </GestureDetector>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
