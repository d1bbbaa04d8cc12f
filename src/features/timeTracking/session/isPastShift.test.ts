import dayjs from 'dayjs'

import type { TimeTrackingTeam } from '../Timesheet'
import { isPastShift } from './isPastShift'

const team = { id: 1, name: 'Line A', team_type: 2, is_track_ot_clock_out: 1 }
const buffered = { ...team, is_enable_clock_out_buffer_time: '1', clock_out_buffer_time: '15' }
const shift = { teams: [], summary: [], projects: [], clock_in_shift_end_time: '5:00:00 PM' }

test.each<[string, TimeTrackingTeam | undefined, isPast: boolean]>([
  ['16:59:59', team, false],
  ['17:00:01', team, true],
  ['17:15:00', buffered, false],
  ['17:15:01', buffered, true],
  ['17:15:01', { ...buffered, is_track_ot_clock_out: '0' }, false],
  ['17:15:01', undefined, false],
])('at %s with %j, clocking out of a shift that ends at 5 PM is overtime: %s', (time, ofTeam, isPast) => {
  const now = dayjs(`2024-03-01 ${time}`)
  const ends = { clock_in_shift_date_start: '2024-03-01', clock_in_shift_date_end: '2024-03-01' }
  expect(isPastShift({ ...shift, ...ends, team: ofTeam }, now)).toBe(isPast)
  expect(isPastShift({ ...shift, ...ends, clock_in_shift_date_end: '', team: ofTeam }, now)).toBe(isPast)
})
