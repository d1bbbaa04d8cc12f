/*
 * Signs a user in by password, through an SSO provider or with a biometric signature. The three
 * exported functions go through `signIn`, which posts below `auth/` without a token and adds the
 * user's name and the new token to the outcome.
 */
import { execute, type Outcome, type Thunk } from '../api/createController'
import { flag, id, maybe, record, text, type ValueOf } from '../api/readers'
import type { RequestHeaders } from '../api/requestHeaders'

/** The server's answer to a sign-in. */
export const loginResponse = record({
  /** The bearer token. */
  data: text,
  user: text,
  preferred_name: text,
  is_manager: flag,
  is_pa: flag,
  isOOO: flag,
  is_clocked_in: flag,
  employment_info_id: maybe(id),
  /** Missing where the company has no branding of its own. */
  custom_design_version: maybe(id),
  is_expired_password: flag,
})
export type LoginResponse = ValueOf<typeof loginResponse>

/**
 * Sent whole as the body; JSON leaves out `access_token` when it is undefined.
 */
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
    reasonIn: 'data',
    // An answer without `data` gives the token null, not undefined.
    extra: ({ data }) => ({ username, token: data ?? null }),
  })

export const loginUserAccount = (username: string, password: string) =>
  signIn('LOGIN_USER_ACCOUNT', 'login', username, { username, password })

/**
 * The identity's `email` serves as the username, since this body has no such field.
 */
export const loginUserSSO = (identity: SsoIdentity) =>
  signIn('LOGIN_USER_POST_LOGIN_SSO', 'login-sso', identity.email, identity)

/** `signature` is made over the exact JSON text of `body`. */
export const loginUserBiometrics = (signature: string, body: { timestamp: string; username: string }) =>
  signIn('LOGIN_USER_ACCOUNT_BIOMETRIC', 'login-biometric', body.username, body, { 'X-Header-Signature': signature })
