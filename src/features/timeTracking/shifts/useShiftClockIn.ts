/*
 * Clocks into one rostered shift through useClock, sending the shift's and the team's ids; further
 * details from the caller win over these.
 */
import { useScene } from '../../../platform/navigation'
import { Patience } from '../office/readWhereabouts'
import { Step } from '../Timesheet'
import { useClock } from '../useClock'
import type { RosteredShift } from './RosteredShift'

/** Clocks into a shift and leads to the session that then runs. */
export function useShiftClockIn({ id, team_id }: RosteredShift) {
  const scene = useScene()
  const { busy, clock } = useClock(Patience.long)

  async function clockIn(details: object = {}) {
    const shift = { rostering_shift_time_id: id, rostering_team_id: team_id }
    const timesheet = await clock(Step.clockIn, { ...shift, ...details })
    // Also holds when the session was already running; after a failure the screen stays.
    if (timesheet?.is_clock_in) scene.replace('TimeTrackingListContainer')
  }

  return { busy, clockIn }
}
