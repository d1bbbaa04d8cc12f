import {
  type LoginResponse,
  loginResponse,
  loginUserAccount,
  loginUserSSO,
  type SsoIdentity,
} from '../../actions/signIn'
import { replyOf } from '../../api/reply'
import { useAppDispatch, useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { bugsnagNotify } from '../../platform/crashReports'
import { open } from '../../platform/navigation'
import { useIsConnected } from '../../platform/network'
import { type AccountLogin, storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { asLogin } from './asLogin'
import { finishSignIn } from './finishSignIn'
import { forgetUser } from './forgetUser'

/** The first sign-in on a device, or the return of a user whom it knows. */
export type SignInStep = 'login' | 'relogin'

/** What both sign-in screens do with the proof that a user gives. */
export function useSignIn(step: SignInStep) {
  const dispatch = useAppDispatch()
  const { busy, isBusy, track } = useCall()
  const isConnected = useIsConnected() !== false

  /** One sign-in at a time, and none without a connection: the banner at the top tells why. */
  async function start(signIn: () => Promise<unknown>) {
    if (isBusy() || !isConnected) return
    // The last user may have left without logging out, by an expired password for one.
    if (step === 'login') await track(forgetUser())
    await signIn()
  }

  async function finish(reply: LoginResponse, username: string, loginMethod: AccountLogin['loginMethod']) {
    const isFreshPassword = step === 'login' && loginMethod === 'password'
    try {
      await track(finishSignIn(dispatch, { reply, username, loginMethod, isFreshPassword }))
    } catch (error) {
      bugsnagNotify(error)
      await notify(t('common.oops'), t('common.please_retry'))
    }
  }

  /** Yields the text of a refusal, which belongs below the password. */
  async function signInWithPassword(username: string, password: string): Promise<string> {
    const reply = replyOf(await track(dispatch(loginUserAccount(username, password))))
    const login = asLogin(reply)
    const { data: token, is_expired_password } = loginResponse(reply.body)
    if (reply.ok && is_expired_password && token) await changeExpiredPassword(token)
    else if (login.ok) await finish(login.data, username, 'password')
    else {
      firebaseLogEvent(`view_error_password_${step}`)
      return login.message
    }
    return ''
  }

  async function changeExpiredPassword(userToken: string) {
    // Who closes the application now isn't signed in when it starts again.
    await storage.remove('account_login')
    await notify('', t('alert.relogin.expired_password'))
    if (step === 'login') firebaseLogEvent('click_ok_expired_password')
    open('ChangePasswordContainer', { passwordIsExpired: true, userToken })
  }

  async function signInWithIdentity(identity: SsoIdentity, loginMethod: AccountLogin['loginMethod']) {
    const reply = asLogin(replyOf(await track(dispatch(loginUserSSO(identity)))))
    if (reply.ok) await finishWithoutPassword(reply.data, identity.email, loginMethod)
    else await notify('', reply.message)
  }

  async function finishWithoutPassword(...signedIn: Parameters<typeof finish>) {
    // Every service and biometrics log this name, though it speaks of one service.
    firebaseLogEvent(`view_success_${step}_O365_sso`)
    await finish(...signedIn)
  }

  return { busy, isBusy, isConnected, track, start, signInWithPassword, signInWithIdentity, finishWithoutPassword }
}
