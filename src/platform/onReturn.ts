import { AppState } from 'react-native'

/** Runs whenever the user comes back to the application, until the returned function is called. */
export function onReturn(listener: () => void): () => void {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') listener()
  })
  return () => subscription.remove()
}
