import { AppState } from 'react-native'

/**
 * Runs whenever the user leaves the application, until the returned function is called. The phone may end it from then on,
 * without a word.
 */
export function onLeave(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'background') listener()
  })
  return () => subscription.remove()
}
