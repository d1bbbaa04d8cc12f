/*
 * Asks for two addresses: the team calendar's by POST, the status check-in's by GET.
 */
import { createController } from '../api/createController'

export const otherActionExecute = createController('v1/other/', {
  post_calendarURL: ['OTHER_GET_TEAM_CALENDAR_URL', 'POST team-calendar/get-url'],
  get_checkinURL: ['OTHER_GET_STATUS_CHECKIN_URL', 'GET status-checkin/get-url'],
})
