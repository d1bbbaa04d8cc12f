import { current, type OwnScene, refresh, startAnew } from '../platform/navigation'

/**
 * Closes a summary whose request has been dealt with. Where a notification may have opened it, on the main screen or in
 * an inbox of its own, the inbox then shows anew. Where the user has gone on in the meantime, they stay.
 */
export function closeSummary(summary: OwnScene): void {
  const isWatched = summary.isOnTop()
  summary.close()
  if (!isWatched) return
  const below = current()?.scene
  if (below === 'navigationBar') refresh({ key: Date.now(), index: 1 })
  else if (below === 'InboxContainer') startAnew()
}
