import {
  AuthRequest,
  exchangeCodeAsync,
  makeRedirectUri,
  Prompt,
  refreshAsync,
  TokenError,
  type TokenResponse,
} from 'expo-auth-session'

import { AppConfig } from './configuration'
import { device } from './device'
import { inTime } from './inTime'
import { storage } from './storage'

export interface MicrosoftIdentity {
  userId: string
  rawIdToken: string
  accessToken: string
}

const platform = 'https://login.microsoftonline.com/common/oauth2/v2.0'
const endpoints = { authorizationEndpoint: `${platform}/authorize`, tokenEndpoint: `${platform}/token` }
const clientId = AppConfig.MICROSOFT_CLIENT_ID
export const hasMicrosoftSignIn = clientId !== ''

const scopes = ['openid', 'profile', 'email', 'offline_access', 'User.Read']

const bundleId = device.bundleId.toLowerCase()
const redirectUri = makeRedirectUri({ native: `${bundleId}://${bundleId}/${device.platform}/callback` })

/** The account's name stands in the middle of the three pieces of the identity token. */
function accountOf(idToken: string): string {
  const [, claims = ''] = idToken.split('.')
  return JSON.parse(atob(claims.replace(/-/g, '+').replace(/_/g, '/'))).preferred_username
}

async function identityOf({ idToken, accessToken, refreshToken }: TokenResponse): Promise<MicrosoftIdentity> {
  if (!idToken) throw new Error('The identity platform gave no identity token')
  if (refreshToken) await storage.save('microsoft_refresh_token', refreshToken)
  return { userId: accountOf(idToken), rawIdToken: idToken, accessToken }
}

/** Always asks for the account's credentials. Raises when the user closes the page. */
export async function signInWithMicrosoft(): Promise<MicrosoftIdentity> {
  const request = new AuthRequest({ clientId, scopes, redirectUri, prompt: Prompt.Login })
  const answer = await request.promptAsync(endpoints)
  if (answer.type !== 'success') throw new Error(`Microsoft sign-in: ${answer.type}`)
  const extraParams = { code_verifier: request.codeVerifier ?? '' }
  const code = answer.params.code ?? ''
  const exchange = () => exchangeCodeAsync({ clientId, code, redirectUri, extraParams }, endpoints)
  return identityOf(await inTime(exchange))
}

/** The refusals after which only the user's credentials help. */
const ENDED = ['invalid_grant', 'interaction_required']

async function renew(refreshToken: string): Promise<MicrosoftIdentity | null> {
  try {
    return await identityOf(await inTime(() => refreshAsync({ clientId, refreshToken, scopes }, endpoints)))
  } catch (error) {
    if (error instanceof TokenError && ENDED.includes(error.code)) return null
    throw error
  }
}

/** Signs in again without asking; null when that is no longer possible for this account. Raises when nobody answers. */
export async function signInWithMicrosoftSilently(userId: string): Promise<MicrosoftIdentity | null> {
  const refreshToken = await storage.get('microsoft_refresh_token')
  const identity = refreshToken ? await renew(refreshToken) : null
  return identity?.userId === userId ? identity : null
}
