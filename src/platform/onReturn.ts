import { AppState } from 'react-native'

/** Runs whenever the user comes back to the application, until the returned function is called. */
export function onReturn(listener: () => void): () => void {
  let before: string | undefined
  const subscription = AppState.addEventListener('change', (state) => {
    // An iPhone is only inactive while it looks for a face or asks for a permission.
    if (state === 'active' && before !== 'inactive') listener()
    before = state
  })
  return () => subscription.remove()
}
