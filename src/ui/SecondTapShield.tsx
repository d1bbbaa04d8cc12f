import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'

import { onCatchSecondTap, recentTap } from '../platform/taps'
import { TouchShield } from './TouchShield'
import { useWidth } from './windowSize'

/** About as far from the first tap as the second may land, in each direction. */
const REACH = 40

/**
 * Lies where the last tap was, above what has appeared since: the second of two quick taps would hit whatever is there
 * now. Whoever goes on tapping there, because an answer is slow, still means what has gone. A tap anywhere else counts, and
 * so does one that comes later. After an alert of the phone it covers everything, and only for a moment.
 */
export function SecondTapShield() {
  const [tap, setTap] = useState(recentTap)
  // In a wide browser window the application lies in the middle, but taps are measured from the edge.
  const margin = (useWindowDimensions().width - useWidth()) / 2

  useEffect(() => onCatchSecondTap(() => setTap(recentTap)), [])
  useEffect(() => {
    if (!tap) return
    const timer = setTimeout(() => setTap(undefined), tap.until - Date.now())
    return () => clearTimeout(timer)
  }, [tap])

  function stay() {
    if (tap?.place) setTap(recentTap)
    return true
  }

  if (!tap) return null
  const { place } = tap
  const size = 2 * REACH
  return (
    <TouchShield
      onStartShouldSetResponder={stay}
      style={place && { left: place.x - margin - REACH, top: place.y - REACH, width: size, height: size }}
    />
  )
}
