import { current, entries, pop, refresh } from '../platform/navigation'

/** The two scenes on top: the screen that a request was opened from, and the request. */
export const topScenes = () => entries().slice(-2)

/**
 * Leaves a request that has just changed. The screen below starts anew, so that it shows the change; the main screen,
 * which a notification may have opened the request from, shows its inbox. Where the user has gone on in the meantime,
 * they stay.
 */
export function backToReloadedList([below, request] = topScenes()): void {
  if (current() === request) pop()
  if (current() === below) refresh({ key: Date.now(), index: 1 })
}
