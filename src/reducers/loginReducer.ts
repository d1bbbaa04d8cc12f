/*
 * Keeps how the last sign-in went, from the same three requests that authReducer answers. Here the
 * token is kept as it came, without being read as a text.
 */
import { loginResponse } from '../actions/signIn'
import type { StoreAction } from '../api/createController'
import { type Roles, rolesOf } from './authReducer'
import { fromData } from './replyFields'
import { slice } from './slice'

/** How the last sign-in went. */
interface LoginState extends Partial<Roles> {
  isAuthenticated: boolean
  token: unknown
  name: string
  passwordIsExpired: boolean
  error: boolean
  errorMsg: unknown
  status?: number | null
}

const initial: LoginState = {
  isAuthenticated: false,
  token: null,
  name: '',
  passwordIsExpired: false,
  error: false,
  errorMsg: '',
  status: null,
}

const signedIn = ({ response, token }: StoreAction) => ({
  isAuthenticated: true,
  token,
  name: loginResponse(response).user,
})

/**
 * These two also store the roles, and they leave passwordIsExpired as it was, which only a sign-in
 * with a password sets.
 */
const signedInWithoutPassword = (action: StoreAction) => ({ ...signedIn(action), ...rolesOf(action) })

export const loginReducer = slice(initial, {
  LOGIN_USER_ACCOUNT: {
    success: (action) => ({
      ...signedIn(action),
      passwordIsExpired: loginResponse(action.response).is_expired_password,
      error: false,
    }),
    // The token becomes '' here while it starts as null, so "no token" has two forms and a check
    // for null alone misses one.
    fail: (action) => ({
      isAuthenticated: false,
      token: '',
      name: '',
      error: true,
      status: action.response?.status,
      errorMsg: fromData(action),
    }),
  },
  LOGIN_USER_ACCOUNT_BIOMETRIC: { success: signedInWithoutPassword },
  LOGIN_USER_POST_LOGIN_SSO: { success: signedInWithoutPassword },
})
