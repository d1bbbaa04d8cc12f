import { useScene } from '../../../platform/navigation'
import { t } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { Step } from '../Timesheet'
import { useTimesheet } from '../useTimesheet'
import type { RosteredShift } from './RosteredShift'

/** Clocks into a shift and leads to the session that then runs. */
export function useShiftClockIn({ id, team_id }: RosteredShift) {
  const scene = useScene()
  const { busy, clock } = useTimesheet()

  async function clockIn(details: object = {}) {
    const shift = { rostering_shift_time_id: id, rostering_team_id: team_id }
    const { isTaken, message, timesheet } = await clock(Step.clockIn, { ...shift, ...details })
    if (!isTaken) await notify(t('common.error'), message)
    if (isTaken || timesheet?.is_clock_in) scene.replace('TimeTrackingListContainer')
  }

  return { busy, clockIn }
}
