import { current, type OwnScene, type SceneKey, startAnew } from '../platform/navigation'

/** The lists that show every request again once one has been dealt with, whatever the user had looked for. */
const lists: SceneKey[] = [
  'LeaveModuleRequestListContainer',
  'ExpenseRequestListContainer',
  'TravelRequestListContainer',
  'WorkflowRequestListContainer',
  'OvertimeTeamRequestList',
]

/**
 * Closes a summary whose request has been dealt with. On the main screen, where a notification may have opened it, the
 * inbox then shows. Where the user has gone on in the meantime, they stay.
 */
export function closeSummary(summary: OwnScene): void {
  const isWatched = summary.isOnTop()
  summary.close()
  if (!isWatched) return
  const below = current()?.scene
  if (below === 'navigationBar') startAnew({ index: 1 })
  else if (below && lists.includes(below)) startAnew()
}
