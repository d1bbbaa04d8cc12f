import { companyActionExecute } from '../../actions/company'
import type { LoginResponse } from '../../actions/signIn'
import { as, replyOf } from '../../api/reply'
import { keepLogin } from '../../api/session'
import type { Dispatch } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { bugsnagSetUser } from '../../platform/crashReports'
import { downloadAsBase64 } from '../../platform/download'
import { reset } from '../../platform/navigation'
import { type AccountLogin, storage } from '../../platform/storage'
import { customDesign } from '../../ui/useBranding'

interface SignedIn {
  reply: LoginResponse
  username: string
  loginMethod: AccountLogin['loginMethod']
  /** A password typed at the sign-in screen always brings the branding anew. */
  isFreshPassword?: boolean
}

/**
 * Keeps the signed-in user, brings the company's branding up to date and opens the main scene. Raises when the branding
 * can't be had; the user then stays where they are.
 */
export async function finishSignIn(dispatch: Dispatch, signedIn: SignedIn): Promise<void> {
  const { username, loginMethod, isFreshPassword = false } = signedIn
  const { data: token, user: name, custom_design_version: version } = signedIn.reply
  await storage.save('last_username', username)
  await keepLogin({ username, token, name, loginMethod })
  bugsnagSetUser(name, username)

  if (version === undefined) {
    await storage.update('custom_design', { is_enabled: false })
  } else if (isFreshPassword || customDesign(await storage.get('custom_design')).version !== version) {
    await fetchBranding(dispatch, token)
  }
  firebaseLogEvent('click_sign_in_login')
  reset('navigationBar')
}

async function fetchBranding(dispatch: Dispatch, token: string): Promise<void> {
  const reply = as(customDesign)(replyOf(await dispatch(companyActionExecute(token, 'get_companyCustomDesign'))))
  if (!reply.ok) throw new Error(reply.message)
  const { logo } = reply.data
  await storage.save('custom_design', { ...reply.data, logo: logo && (await downloadAsBase64(logo)) })
}
