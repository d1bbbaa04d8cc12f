import { useState } from 'react'
import { Animated, type NativeTouchEvent, PanResponder, StyleSheet, View } from 'react-native'

import { t } from '../texts/translator'
import { hasNativeDriver } from './hasNativeDriver'
import { Picture } from './Picture'
import { Spinner } from './Spinner'

const LARGEST = 5
const DOUBLE_TAP = 2.5
const resting = { scale: 1, x: 0, y: 0 }

/** Milliseconds between the taps of a double tap, and points by which a finger may slip during a tap. */
const TAP_PAUSE = 300
const SLIP = 10

function distance([one, other]: NativeTouchEvent[]): number {
  return one && other ? Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY) : 0
}

function createZoom() {
  const scale = new Animated.Value(1)
  const place = new Animated.ValueXY()
  let view = resting
  let start = resting
  /** How far the two fingers were apart when the second came down; 0 while there is but one. */
  let fingersApart = 0
  let lastTap = 0

  function show(next: typeof view) {
    view = next
    scale.setValue(next.scale)
    place.setValue(next)
  }

  function glideTo(next: typeof view) {
    view = next
    const motion = { duration: 200, useNativeDriver: hasNativeDriver }
    const { x, y } = next
    Animated.parallel([
      Animated.timing(scale, { toValue: next.scale, ...motion }),
      Animated.timing(place, { toValue: { x, y }, ...motion }),
    ]).start()
  }

  function tap(time: number) {
    if (time - lastTap < TAP_PAUSE) glideTo(view.scale > 1 ? resting : { ...resting, scale: DOUBLE_TAP })
    lastTap = time
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderGrant: () => {
      start = view
      fingersApart = 0
    },
    onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
      if (touches.length === 2) {
        const apart = distance(touches)
        if (!fingersApart) [start, fingersApart] = [view, apart]
        show({ ...view, scale: Math.min(LARGEST, Math.max(1, (start.scale * apart) / fingersApart)) })
      } else if (!fingersApart && view.scale > 1) {
        show({ ...view, x: start.x + dx, y: start.y + dy })
      }
    },
    onPanResponderRelease: ({ nativeEvent }, { dx, dy }) => {
      if (!fingersApart && Math.hypot(dx, dy) < SLIP) tap(nativeEvent.timestamp)
      else if (view.scale === 1) glideTo(resting)
    },
  })
  return { panHandlers, transform: [...place.getTranslateTransform(), { scale }] }
}

interface Props {
  source: string
  /** What the picture is, for those who can't see it. */
  label?: string
  onShown?: () => void
  onFail: () => void
}

/** A whole picture, as large as the screen allows. It can be enlarged with two fingers or a double tap, and then moved. */
export function AutoSizeImageView({ source, label = t('common.attachment'), onShown, onFail }: Props) {
  const [{ panHandlers, transform }] = useState(createZoom)
  const [isLoading, setIsLoading] = useState(true)
  return (
    <View {...panHandlers} style={styles.screen}>
      <Animated.View style={[styles.screen, { transform }]}>
        <Picture
          source={source}
          label={label}
          onLoad={() => {
            setIsLoading(false)
            onShown?.()
          }}
          onError={onFail}
          // Android draws no picture of more than 25 million points.
          resizeMethod="resize"
          style={styles.screen}
        />
      </Animated.View>
      {isLoading ? <Spinner size="large" style={StyleSheet.absoluteFill} /> : null}
    </View>
  )
}

const styles = StyleSheet.create({ screen: { flex: 1, overflow: 'hidden' } })
