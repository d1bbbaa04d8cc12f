import { useEffect, useState } from 'react'

import { recentTap } from '../platform/taps'
import { TouchShield } from './TouchShield'

/** About as far from the first tap as the second may land, in each direction. */
const REACH = 40

/**
 * Lies above what has just appeared, where the tap was that has brought it: the second of two quick taps would hit
 * whatever is there now. A tap anywhere else counts, and so does one that comes later.
 */
export function SecondTapShield() {
  const [tap, setTap] = useState(recentTap)

  useEffect(() => {
    if (!tap) return
    const timer = setTimeout(() => setTap(undefined), tap.until - Date.now())
    return () => clearTimeout(timer)
  }, [tap])

  if (!tap) return null
  return <TouchShield style={{ left: tap.x - REACH, top: tap.y - REACH, width: 2 * REACH, height: 2 * REACH }} />
}
