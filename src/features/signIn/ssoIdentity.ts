/*
 * Turns the account that each service gives into the one shape used for signing in, marked with
 * its provider.
 */
import type { SsoIdentity } from '../../actions/signIn'
import type { GoogleIdentity } from '../../platform/googleSignIn'
import type { MicrosoftIdentity } from '../../platform/microsoftSignIn'

/** What the server is told of an outside account. */
export const ssoIdentity = {
  google: (account: GoogleIdentity): SsoIdentity => ({ provider: 'google_auth', ...account }),

  // The user id goes out as the email.
  microsoft: ({ userId, rawIdToken, accessToken }: MicrosoftIdentity): SsoIdentity => ({
    provider: 'microsoft_auth',
    email: userId,
    token: rawIdToken,
    access_token: accessToken,
  }),
}
