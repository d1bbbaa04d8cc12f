import { isDevelopment } from './configuration'
import { chooseAccount, type DevelopmentAccount, developmentAccounts } from './developmentAccounts'
import type { GoogleIdentity } from './googleSignIn'

/** The account chosen last. Like a phone, the browser remembers it when the application starts anew. */
const CHOSEN = 'google_account'

/** Only the development server stands in for Google. */
export const hasGoogleSignIn = isDevelopment

const identityOf = ({ email, identityToken }: DevelopmentAccount) => ({ email, token: identityToken })

/** Lets the user pick an account; null when they cancel. */
export async function signInWithGoogle(): Promise<GoogleIdentity | null> {
  const account = await chooseAccount('Google')
  if (account) localStorage.setItem(CHOSEN, account.email)
  return account && identityOf(account)
}

/** Signs in again without asking; null when the earlier sign-in has run out. */
export async function signInWithGoogleSilently(): Promise<GoogleIdentity | null> {
  const chosen = localStorage.getItem(CHOSEN)
  const account = (await developmentAccounts()).find(({ email }) => email === chosen)
  return account ? identityOf(account) : null
}

export async function signOutOfGoogle(): Promise<void> {
  localStorage.removeItem(CHOSEN)
}
