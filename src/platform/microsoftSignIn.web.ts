import { isDevelopment } from './configuration'
import { chooseAccount, developmentAccounts, type DevelopmentAccount } from './developmentAccounts'
import type { MicrosoftIdentity } from './microsoftSignIn'

/** Only the development server stands in for Microsoft. */
export const hasMicrosoftSignIn = isDevelopment

const identityOf = ({ microsoftId, identityToken }: DevelopmentAccount): MicrosoftIdentity => ({
  userId: microsoftId,
  rawIdToken: identityToken,
  accessToken: identityToken,
})

/** Raises when the user closes the question. */
export async function signInWithMicrosoft(): Promise<MicrosoftIdentity> {
  const account = await chooseAccount('Microsoft')
  if (!account) throw new Error('Microsoft sign-in: cancel')
  return identityOf(account)
}

/** Signs in again without asking; null when that is no longer possible for this account. */
export async function signInWithMicrosoftSilently(userId: string): Promise<MicrosoftIdentity | null> {
  const account = (await developmentAccounts()).find(({ microsoftId }) => microsoftId === userId)
  return account ? identityOf(account) : null
}
