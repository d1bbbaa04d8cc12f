import { sendRequest } from '../api/apiClient'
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

/** Fails without a reply. The store, which by now may be another user's, hears nothing of it. */
export const repeatLogout = (token: string) => sendRequest({ route: 'POST auth/logout', token })
