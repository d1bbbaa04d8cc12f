/*
 * Reads the sign-on details and active check-ins, and checks a user in or out. Checking in names a
 * space by `id`; checking out has no placeholder.
 */
import { createController } from '../api/createController'

export const spacesActionExecute = createController('v1/spaces/', {
  get_sso: ['SPACES_GET_SSO', 'GET spaces-sso'],
  get_activeCheckins: ['SPACES_GET_ACTIVE_CHECKINS', 'GET active-checkins'],
  post_checkin: ['SPACES_POST_CHECK_IN', 'POST checkin/{{id}}'],
  post_checkout: ['SPACES_POST_CHECK_OUT', 'POST checkout'],
})
