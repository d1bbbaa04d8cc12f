import { useCall } from '../../../api/useCall'
import { useWaiting } from '../../../api/useWaiting'
import { useScene } from '../../../platform/navigation'
import { recentPlace } from '../office/readPlace'
import { Step } from '../Timesheet'
import { useClock } from '../useClock'
import type { RosteredShift } from './RosteredShift'

/** Clocks into a shift and leads to the session that then runs. */
export function useShiftClockIn({ id, team_id }: RosteredShift) {
  const scene = useScene()
  const { busy: isLocating, track } = useCall()
  const { busy, clock } = useClock()
  const { waitFor } = useWaiting()

  async function clockIn(details: object = {}) {
    const shift = { rostering_shift_time_id: id, rostering_team_id: team_id }
    // No office is checked, but the company sees where the shift has begun.
    const place = await waitFor(track(recentPlace()))
    if (!place) return
    const timesheet = await clock(Step.clockIn, { ...shift, ...details }, place)
    if (timesheet?.is_clock_in) scene.replace('TimeTrackingListContainer')
  }

  return { busy: busy || isLocating, clockIn }
}
