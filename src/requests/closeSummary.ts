import { current, type Entry, pop, refresh } from '../platform/navigation'

/**
 * Closes a summary whose request has been dealt with. The main screen, which a notification may have opened it from,
 * then shows its inbox. Where the user has gone on in the meantime, they stay.
 */
export function closeSummary(summary: Entry | undefined): void {
  if (current() !== summary) return
  pop()
  if (current()?.scene === 'navigationBar') refresh({ key: Date.now(), index: 1 })
}
