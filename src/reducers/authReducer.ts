/*
 * Keeps who is signed in, with which token and which roles, and how changing or resetting a
 * password went. The three ways to sign in share signedIn, which reads the reply through
 * loginResponse and adds the roles from rolesOf; loginReducer uses rolesOf too, so a change there
 * reaches both slices. Failures go through `failed`, which sets `error` and takes the reason from
 * the reply.
 */
import { loginResponse } from '../actions/signIn'
import type { Id } from '../api/byValue'
import type { StoreAction } from '../api/createController'
import { text } from '../api/readers'
import { fromData } from './replyFields'
import { slice } from './slice'

const noRoles = { preferredName: '', isManager: false, is_PA: false, is_OOO: false, is_clocked_in: false }
export type Roles = typeof noRoles

/** What a sign-in tells about the user's part in the company. */
export function rolesOf({ response }: StoreAction): Roles {
  // The reply's names differ from those of the state: isOOO becomes is_OOO, and is_pa becomes
  // is_PA.
  const { preferred_name, is_manager, is_pa, isOOO, is_clocked_in } = loginResponse(response)
  return { preferredName: preferred_name, isManager: is_manager, is_PA: is_pa, is_OOO: isOOO, is_clocked_in }
}

interface AuthState extends Roles {
  isAuthenticated: boolean
  token: string | null
  username: string
  name: string
  /** The version of the company's branding; false when it has none. */
  use_custom_design: Id | false | null
  employment_info_id?: Id
  error: boolean
  errorMsg: unknown
  successMsg: unknown
  resetPasswordSuccess: boolean
  resetPassword: boolean
  sentEmail: boolean
}

const initial: AuthState = {
  ...noRoles,
  isAuthenticated: false,
  token: null,
  username: '',
  name: '',
  use_custom_design: null,
  error: false,
  errorMsg: '',
  successMsg: '',
  resetPasswordSuccess: false,
  resetPassword: false,
  sentEmail: false,
}

function signedIn(action: StoreAction): Partial<AuthState> {
  // The default stands in for a missing version only, so that "no branding" (false) can be told
  // from the initial null.
  const { user, custom_design_version = false, employment_info_id } = loginResponse(action.response)
  return {
    ...rolesOf(action),
    isAuthenticated: true,
    token: text(action.token),
    username: text(action.username),
    name: user,
    use_custom_design: custom_design_version,
    employment_info_id,
  }
}

/** Here the reason is always the reply's `data`. */
const failed = (action: StoreAction) => ({ error: true, errorMsg: fromData(action) })

export const authReducer = slice(initial, {
  LOGIN_USER_ACCOUNT: { success: signedIn, fail: (action) => ({ isAuthenticated: false, ...failed(action) }) },
  LOGIN_USER_ACCOUNT_BIOMETRIC: { success: signedIn },
  LOGIN_USER_POST_LOGIN_SSO: { success: signedIn },
  USER_RENAMED: { plain: ({ name }) => ({ name: text(name) }) },
  USER_CHANGE_PASSWORD: {
    // The reply's `data` is itself the token here, and it replaces the one held since the sign-in.
    success: (action) => ({ resetPasswordSuccess: true, token: text(fromData(action)) }),
    fail: (action) => ({ resetPasswordSuccess: false, ...failed(action) }),
  },
  USER_RESET_PASSWORD: {
    // A token comes with this reply too, but isAuthenticated stays as it was: a reset alone signs
    // nobody in.
    success: (action) => ({ resetPassword: true, error: false, token: text(fromData(action)) }),
    fail: (action) => ({ resetPassword: false, ...failed(action) }),
  },
  USER_EMAIL_RESET: {
    success: (action) => ({ error: false, sentEmail: true, successMsg: fromData(action) }),
    fail: (action) => ({ sentEmail: false, ...failed(action) }),
  },
})
