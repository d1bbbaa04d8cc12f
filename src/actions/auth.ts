/*
 * Declares the password and sign-out calls under `auth/`, all POST. `reasonIn` applies to the
 * whole table, not one row.
 */
import { createController } from '../api/createController'

export const authActionExecute = createController(
  'auth/',
  {
    post_changePassword: ['USER_CHANGE_PASSWORD', 'POST password/change'],
    post_resetPassword: ['USER_RESET_PASSWORD', 'POST password/reset'],
    post_emailReset: ['USER_EMAIL_RESET', 'POST password/email'],
    post_userLogOut: ['USER_LOGOUT', 'POST logout'],
  },
  { reasonIn: 'data' },
)
