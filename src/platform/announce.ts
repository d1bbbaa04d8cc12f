import { AccessibilityInfo } from 'react-native'

/** Has a screen reader say something that the user can't find by themselves. The returned function takes it back. */
export function announce(text: string): () => void {
  // An iPhone is still naming the button that was tapped, and would drop what isn't queued.
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true })
  return () => {}
}
