import type { GestureResponderEvent } from 'react-native'

/** Milliseconds in which the second of two quick taps may follow the first. */
export const SECOND_TAP = 400

let latest = { x: 0, y: 0, until: 0 }

/** Remembers where a touch begins. For the view around all others, which leaves the touch to them. */
export function noteTap({ nativeEvent }: GestureResponderEvent): boolean {
  latest = { x: nativeEvent.pageX, y: nativeEvent.pageY, until: Date.now() + SECOND_TAP }
  return false
}

/** Where the user has tapped, as long as a second tap may follow. */
export const recentTap = () => (Date.now() < latest.until ? latest : undefined)
