import type { ApiResponse } from '../api/apiResponse'
import { execute, type Outcome, type Thunk } from '../api/createController'
import type { RequestHeaders } from '../api/requestHeaders'

/** The server's answer to a sign-in; `data` is the bearer token. */
export interface LoginResponse extends ApiResponse<string> {
  data: string
  user: string
  custom_design_version?: number | string | null
  is_expired_password?: boolean | number
}

export interface SsoIdentity {
  provider: 'google_auth' | 'microsoft_auth'
  email: string
  token: string
  access_token?: string
}

const signIn = (
  operation: string,
  route: string,
  username: string,
  parameters: object,
  headers?: RequestHeaders,
): Thunk<Promise<Outcome>> =>
  execute({
    operation,
    route: `POST auth/${route}`,
    parameters,
    headers,
    extra: ({ data }) => ({ username, token: data ?? null }),
  })

export const loginUserAccount = (username: string, password: string) =>
  signIn('LOGIN_USER_ACCOUNT', 'login', username, { username, password })

export const loginUserSSO = (identity: SsoIdentity) =>
  signIn('LOGIN_USER_POST_LOGIN_SSO', 'login-sso', identity.email, identity)

/** `signature` is made over the exact JSON text of `body`. */
export const loginUserBiometrics = (signature: string, body: { timestamp: string; username: string }) =>
  signIn('LOGIN_USER_ACCOUNT_BIOMETRIC', 'login-biometric', body.username, body, { 'X-Header-Signature': signature })
