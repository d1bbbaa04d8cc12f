/*
 * Checks from which second on a clock-out counts as overtime. The cases go through timesheetFrom,
 * so flags and numbers that arrive as strings are covered too. One table varies the team's
 * settings for a shift that ends at 5 PM, the other the side of midnight on which a night shift
 * was clocked into.
 */
import dayjs from 'dayjs'

import { timesheetFrom } from '../Timesheet'
import { isPastShift } from './isPastShift'

const team = { id: 1, is_track_ot_clock_out: 1 }
/**
 * Tolerates 15 minutes: 17:15:00 is exactly 15 and still within, 17:15:01 is already more.
 */
const buffered = { ...team, is_enable_clock_out_buffer_time: '1', clock_out_buffer_time: '15' }
const shift = { clock_in_team_id: '1', clock_in_shift_date_start: '2024-03-01', clock_in_shift_end_time: '5:00:00 PM' }

test.each<[string, object | null, isPast: boolean]>([
  ['16:59:59', team, false],
  ['17:00:01', team, true],
  ['17:15:00', buffered, false],
  ['17:15:01', buffered, true],
  ['17:15:01', { ...buffered, is_track_ot_clock_out: '0' }, false],
  ['17:15:01', null, false],
])('at %s with %j, clocking out of a shift that ends at 5 PM is overtime: %s', (time, ofTeam, isPast) => {
  // A missing last day must not change the outcome.
  for (const clock_in_shift_date_end of ['2024-03-01', '']) {
    const timesheet = timesheetFrom({ data: { ...shift, clock_in_shift_date_end, teams: [ofTeam] } })
    expect(timesheet && isPastShift(timesheet, dayjs(`2024-03-01 ${time}`))).toBe(isPast)
  }
})

const night = { ...shift, teams: [team], clock_in_shift_date_end: '', clock_in_shift_end_time: '6:00:00 AM' }

// The end is 6 AM on 2 March in every case, whether the clock-in came before midnight or after it.
test.each<[clockIn: string, now: string, isPast: boolean]>([
  ['2024-03-01 21:55:00', '2024-03-01 23:00:00', false],
  ['2024-03-01 21:55:00', '2024-03-02 06:01:00', true],
  ['2024-03-02 00:10:00', '2024-03-02 05:59:00', false],
  ['2024-03-02 00:10:00', '2024-03-02 06:01:00', true],
])(
  'clocked in at %s, clocking out of a night shift without a last day at %s is overtime: %s',
  (clockIn, now, isPast) => {
    const [date, time] = clockIn.split(' ')
    const timesheet = timesheetFrom({ data: { ...night, summary: [{ date, time }] } })
    expect(timesheet && isPastShift(timesheet, dayjs(now))).toBe(isPast)
  },
)
