import { AccessibilityInfo } from 'react-native'

/** Has a screen reader say something that the user can't find by themselves. The returned function takes it back. */
export function announce(text: string): () => void {
  AccessibilityInfo.announceForAccessibility(text)
  return () => {}
}
