import { pop, refresh } from '../platform/navigation'

/**
 * Leaves a request that has just changed. The screen below starts anew, so that it shows the change; the main screen,
 * which a notification may have opened the request from, shows its inbox.
 */
export function backToReloadedList(): void {
  pop()
  refresh({ key: Date.now(), index: 1 })
}
