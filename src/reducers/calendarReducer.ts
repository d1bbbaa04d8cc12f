/*
 * Keeps the team calendar, taken from `dates`, and why a load failed.
 */
import { data, noOutcome, refused } from './rules'
import { slice } from './slice'

export const calendarReducer = slice(
  { ...noOutcome, teamCalendarList: [] as unknown },
  { CALENDAR_GET_TEAM_CALENDAR: { ...data('teamCalendarList', 'dates'), fail: refused } },
)
