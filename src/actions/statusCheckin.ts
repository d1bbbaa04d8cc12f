/*
 * Lists check-ins and their responses, fetches the form, and sends or changes an answer.
 */
import { createController } from '../api/createController'

/**
 * The same `checkins` path takes `{{queryString}}` as a query when a response is posted, but as a
 * piece of the path when responses are read or changed.
 */
export const statusCheckinActionExecute = createController('v1/status-checkin/', {
  get_allCheckins: ['STATUS_CHECKIN_GET_ALL', 'GET checkins'],
  get_checkinResponseList: ['STATUS_CHECKIN_GET_RESPONSE_LIST', 'GET checkins/{{queryString}}'],
  get_checkinForm: ['STATUS_CHECKIN_GET_CHECKIN_FORM', 'GET get-checkin-details?{{queryString}}'],
  post_checkinResponse: ['STATUS_CHECKIN_POST_RESPONSE', 'POST checkins?{{queryString}}'],
  get_checkinEditResponse: ['STATUS_CHECKIN_GET_CHECKIN_EDIT_RESPONSE', 'GET get-checkin-answer?{{queryString}}'],
  put_checkinEditResponse: ['STATUS_CHECKIN_PUT_CHECKIN_EDIT_RESPONSE', 'PUT checkins/{{queryString}}'],
})
