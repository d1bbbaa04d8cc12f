import { AppState } from 'react-native'

import { bugsnagNotify } from './crashReports'

/**
 * Does something whenever the user leaves the application, since the phone may end it then without a word, and undoes it
 * when they are back, until the returned function is called.
 */
export function whileAway(act: () => Promise<unknown>, undo: () => Promise<unknown>): () => void {
  let last: Promise<unknown> = Promise.resolve()
  const subscription = AppState.addEventListener('change', (state) => {
    const next = { background: act, active: undo }[state as string]
    // One after the other, however quickly the user comes and goes.
    if (next) last = last.then(next).catch(bugsnagNotify)
  })
  return () => subscription.remove()
}
