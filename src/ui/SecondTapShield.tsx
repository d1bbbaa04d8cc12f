import { useEffect, useState } from 'react'
import { useWindowDimensions } from 'react-native'

import { recentTap } from '../platform/taps'
import { TouchShield } from './TouchShield'
import { useWidth } from './windowSize'

/** About as far from the first tap as the second may land, in each direction. */
const REACH = 40

/**
 * Lies above what has just appeared, where the tap was that has brought it: the second of two quick taps would hit
 * whatever is there now. A tap anywhere else counts, and so does one that comes later.
 */
export function SecondTapShield() {
  const [tap, setTap] = useState(recentTap)
  // In a wide browser window the application lies in the middle, but taps are measured from the edge.
  const margin = (useWindowDimensions().width - useWidth()) / 2

  useEffect(() => {
    if (!tap) return
    const timer = setTimeout(() => setTap(undefined), tap.until - Date.now())
    return () => clearTimeout(timer)
  }, [tap])

  if (!tap) return null
  const size = 2 * REACH
  return <TouchShield style={{ left: tap.x - margin - REACH, top: tap.y - REACH, width: size, height: size }} />
}
