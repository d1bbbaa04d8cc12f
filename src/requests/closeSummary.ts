import { current, type OwnScene, refresh } from '../platform/navigation'

/**
 * Closes a summary whose request has been dealt with. The main screen, which a notification may have opened it from,
 * then shows its inbox. Where the user has gone on in the meantime, they stay.
 */
export function closeSummary(summary: OwnScene): void {
  const isWatched = summary.isOnTop()
  summary.close()
  if (isWatched && current()?.scene === 'navigationBar') refresh({ key: Date.now(), index: 1 })
}
