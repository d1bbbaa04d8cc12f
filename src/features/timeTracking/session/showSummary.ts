import { open, type OwnScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { toast } from '../../../ui/toast'

/** Shows the session that has just ended. Somebody who has left the scene meanwhile only hears of it. */
export function showSummary({ isOnTop }: OwnScene): void {
  if (isOnTop()) open('TimeTrackedSummaryContainer')
  else toast.show(t('timetracking.clocked_out'))
}
