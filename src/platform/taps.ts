import type { GestureResponderEvent } from 'react-native'

/** Milliseconds in which the second of two quick taps may follow the first. */
export const SECOND_TAP = 400

interface Tap {
  /** Missing where the phone doesn't tell. */
  place?: { x: number; y: number }
  until: number
  /** It follows another one at the same place. */
  isRepeated?: boolean
}

/** About as far from the first tap as the second may land, in each direction. */
export const REACH = 40

let latest: Tap = { until: 0 }
let lastEvent: object | undefined

/** Remembers where a touch begins. For the view around all others, which leaves the touch to them. */
export function noteTap({ nativeEvent }: GestureResponderEvent): boolean {
  // On a phone, a dialog and the scene around it both hear of the same touch.
  if (nativeEvent === lastEvent) return false
  lastEvent = nativeEvent
  const place = { x: nativeEvent.pageX, y: nativeEvent.pageY }
  const last = recentTap()?.place
  const isRepeated = last && Math.abs(place.x - last.x) <= REACH && Math.abs(place.y - last.y) <= REACH
  latest = { place, until: Date.now() + SECOND_TAP, isRepeated }
  return false
}

/** Where the user has tapped, as long as a second tap may follow. */
export const recentTap = () => (Date.now() < latest.until ? latest : undefined)

/**
 * Whether the user goes on tapping at one place, where they may have made the choice before. A shield lets them get on after
 * a moment; what acts unasked and can't be taken back must not count then.
 */
export const isTappingOn = () => Boolean(recentTap()?.isRepeated)

const shields = new Set<() => void>()

/** Runs whenever something else may lie where the user has just tapped. */
export function onCatchSecondTap(show: () => void): () => void {
  shields.add(show)
  return () => void shields.delete(show)
}

/**
 * Has the second of two quick taps hit nothing. Whatever vanishes or moves other things when it is pressed calls this, or
 * that tap would hit what has taken its place.
 */
export function catchSecondTap(): void {
  for (const show of shields) show()
}

/** The same after an alert of the phone, which could have been tapped anywhere. */
export function catchSecondTapAnywhere(): void {
  latest = { until: Date.now() + SECOND_TAP }
  catchSecondTap()
}
