/*
 * Declares two GET calls under `v1/calendar/`, of which only the team calendar takes a query.
 */
import { createController } from '../api/createController'

export const calendarActionExecute = createController('v1/calendar/', {
  get_teamCalendar: ['CALENDAR_GET_TEAM_CALENDAR', 'GET team-calendar?{{queryString}}'],
  get_calendarURL: ['CALENDAR_GET_CALENDAR_URL', 'GET url'],
})
