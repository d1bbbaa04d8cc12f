import { findEntry, refresh } from '../platform/navigation'

/** Says on the sign-in screen for whom forms have been kept. The user may have signed in again by now. */
export function tellKept(inputKeptFor: string[]): void {
  const screen = findEntry('ReLoginContainer')
  if (screen && inputKeptFor.length > 0) refresh({ inputKeptFor }, screen)
}
