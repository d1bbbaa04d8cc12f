import type { StoreAction } from '../api/createController'
import { fromData, fromReply } from './replyFields'
import { slice } from './slice'

/** What a sign-in tells about the user's part in the company. */
export interface Roles {
  preferredName?: string
  isManager?: number | boolean
  is_PA?: number | boolean
  is_OOO?: number | boolean
  is_clocked_in?: number | boolean
}

export const rolesOf = (action: StoreAction): Roles => ({
  preferredName: fromReply(action, 'preferred_name'),
  isManager: fromReply(action, 'is_manager'),
  is_PA: fromReply(action, 'is_pa'),
  is_OOO: fromReply(action, 'isOOO'),
  is_clocked_in: fromReply(action, 'is_clocked_in'),
})

interface AuthState extends Roles {
  isAuthenticated: boolean
  token: string | null
  username: string
  name: string
  /** The version of the company's branding; false when it has none. */
  use_custom_design?: number | string | false | null
  employment_info_id?: number
  error: boolean
  errorMsg: unknown
  successMsg: unknown
  resetPasswordSuccess: boolean
  resetPassword: boolean
  sentEmail: boolean
}

const initial: AuthState = {
  isAuthenticated: false,
  token: null,
  username: '',
  name: '',
  preferredName: '',
  isManager: false,
  is_PA: false,
  is_OOO: false,
  is_clocked_in: false,
  use_custom_design: null,
  error: false,
  errorMsg: '',
  successMsg: '',
  resetPasswordSuccess: false,
  resetPassword: false,
  sentEmail: false,
}

function signedIn(action: StoreAction): Partial<AuthState> {
  const version = fromReply<AuthState['use_custom_design']>(action, 'custom_design_version')
  return {
    ...rolesOf(action),
    isAuthenticated: true,
    token: action.token as string,
    username: action.username as string,
    name: fromReply(action, 'user'),
    use_custom_design: version === null ? false : version,
    employment_info_id: fromReply(action, 'employment_info_id'),
  }
}

/** Here the reason is always the reply's `data`. */
const failed = (action: StoreAction) => ({ error: true, errorMsg: fromData(action) })

export const authReducer = slice(initial, {
  LOGIN_USER_ACCOUNT: { success: signedIn, fail: (action) => ({ isAuthenticated: false, ...failed(action) }) },
  LOGIN_USER_ACCOUNT_BIOMETRIC: { success: signedIn },
  LOGIN_USER_POST_LOGIN_SSO: { success: signedIn },
  USER_CHANGE_PASSWORD: {
    success: (action) => ({ resetPasswordSuccess: true, token: fromData(action) }),
    fail: (action) => ({ resetPasswordSuccess: false, ...failed(action) }),
  },
  USER_RESET_PASSWORD: {
    success: (action) => ({ resetPassword: true, error: false, token: fromData(action) }),
    fail: (action) => ({ resetPassword: false, ...failed(action) }),
  },
  USER_EMAIL_RESET: {
    success: (action) => ({ error: false, sentEmail: true, successMsg: fromData(action) }),
    fail: (action) => ({ sentEmail: false, ...failed(action) }),
  },
})
