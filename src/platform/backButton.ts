import { BackHandler } from 'react-native'

/** `handler` answers true when it has dealt with the press; otherwise the scene on top closes, or the application. */
export function onBackButton(handler: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler)
  return () => subscription.remove()
}
