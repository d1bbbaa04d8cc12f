import { GoogleSignin, type User } from '@react-native-google-signin/google-signin'

import { AppConfig, settings } from './configuration'
import { device } from './device'

export interface GoogleIdentity {
  email: string
  /** Proves to the server who the user is. */
  token: string
}

const webClientId = AppConfig.GOOGLE_WEB_CLIENT_ID
const iosClientId = settings.googleIosClientId

/** On an iPhone, Google's library would end the application without an identifier of its own. */
export const hasGoogleSignIn = webClientId !== '' && (device.platform !== 'ios' || iosClientId !== '')
if (hasGoogleSignIn) GoogleSignin.configure({ webClientId, iosClientId })

function identityOf({ user, idToken }: User): GoogleIdentity {
  if (!idToken) throw new Error('Google gave no identity token')
  return { email: user.email, token: idToken }
}

/** Lets the user pick an account; null when they cancel. */
export async function signInWithGoogle(): Promise<GoogleIdentity | null> {
  await GoogleSignin.hasPlayServices()
  const answer = await GoogleSignin.signIn()
  return answer.type === 'success' ? identityOf(answer.data) : null
}

/** Signs in again without asking; null when the earlier sign-in has run out. */
export async function signInWithGoogleSilently(): Promise<GoogleIdentity | null> {
  const answer = await GoogleSignin.signInSilently()
  return answer.type === 'success' ? identityOf(answer.data) : null
}

export async function signOutOfGoogle(): Promise<void> {
  await GoogleSignin.signOut().catch(() => {})
}
