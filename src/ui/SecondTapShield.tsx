import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'

import { onCatchSecondTap, REACH, recentTap, SECOND_TAP } from '../platform/taps'
import { TouchShield } from './TouchShield'
import { useWidth } from './windowSize'

/**
 * Lies where the last tap was, above what has just appeared: the second of two quick taps would hit whatever is there now.
 * A tap anywhere else counts, and so does one that comes later: whoever goes on tapping "Back" gets on.
 */
export function SecondTapShield() {
  const [tap, setTap] = useState(recentTap)
  // In a wide browser window the application lies in the middle, but taps are measured from the edge.
  const margin = (useWindowDimensions().width - useWidth()) / 2

  useEffect(() => onCatchSecondTap(() => setTap(recentTap)), [])
  useEffect(() => {
    if (!tap) return
    // A newer tap may be waiting to be drawn.
    const timer = setTimeout(() => setTap((now) => (now === tap ? undefined : now)), SECOND_TAP)
    return () => clearTimeout(timer)
  }, [tap])

  if (!tap) return null
  const { place } = tap
  const size = 2 * REACH
  return (
    <TouchShield style={place && { left: place.x - margin - REACH, top: place.y - REACH, width: size, height: size }} />
  )
}
