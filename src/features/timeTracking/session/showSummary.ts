import type { OwnScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { toast } from '../../../ui/toast'

/**
 * The session that has just ended takes the place of the scene that ended it. Somebody who has gone elsewhere meanwhile
 * hears of it, and finds it on the way back.
 */
export function showSummary({ isOnTop, replace }: OwnScene): void {
  if (!isOnTop()) toast.show(t('timetracking.clocked_out'))
  replace('TimeTrackedSummaryContainer')
}
