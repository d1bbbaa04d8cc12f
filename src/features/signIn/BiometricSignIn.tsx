/*
 * Signs a user in by having the device sign a small message and sending the signature along with
 * it. On mounting it reads the state of the biometrics, which decides between a notice that they
 * are lost, the button, and nothing at all. The button hands the sign-in to the caller's start
 * function, and the outcome goes back through one callback for acceptance and one for refusal.
 */
import { useEffect, useState } from 'react'

import { type LoginResponse, loginUserBiometrics } from '../../actions/signIn'
import { replyOf } from '../../api/reply'
import { useAppDispatch } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { biometrics } from '../../platform/biometrics'
import { readBiometrics } from '../../platform/readBiometrics'
import { storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import { AlertText } from '../../ui/AlertText'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { IconButton } from '../../ui/IconButton'
import { asLogin } from './asLogin'
import { OrLine } from './OrLine'
import type { useSignIn } from './useSignIn'

/**
 * Taken from the hook's return type, so the two functions passed in always fit what the hook
 * provides.
 */
type SignIn = ReturnType<typeof useSignIn>

interface Props {
  username: string
  disabled: boolean
  start: SignIn['start']
  track: SignIn['track']
  onAccepted: (reply: LoginResponse) => Promise<void>
  onRefused: (message: string) => unknown
}

/** Offers the sensor to users who have switched it on in the settings. */
export function BiometricSignIn({ username, disabled, start, track, onAccepted, onRefused }: Props) {
  const dispatch = useAppDispatch()
  // With both flags false nothing is drawn, which is also the case until the first reading is
  // done.
  const [{ isOn, isLost }, setFound] = useState({ isOn: false, isLost: false })

  async function look() {
    const found = await readBiometrics()
    // The notice is shown from this state, so it stays up after the stored setting is turned off.
    setFound(found)
    // The user is told once.
    if (found.isLost) await storage.save('biometric_enabled', false)
    return found
  }

  useEffect(() => {
    void look()
  }, [])

  async function signIn() {
    firebaseLogEvent('click_sign_in_biometrics_relogin')
    // The signature is checked over the body exactly as it travels, so the order of the fields counts.
    const body = { timestamp: String(Math.round(Date.now() / 1000)), username }
    let signature: string | undefined
    try {
      signature = await track(biometrics.sign(t('relogin.biometric_message'), JSON.stringify(body)))
    } catch (error) {
      // Signing may fail because the key is gone. Looking again updates the state, so the notice
      // takes the button's place and no dialog is needed; other failures are told in a dialog.
      if ((await look()).isLost) return
      const reason = error instanceof Error ? error.message : ''
      return notify(t('common.oops'), `${reason} ${t('alert.relogin.biometric_err')}`)
    }
    // Without a signature there is nothing to send, and the attempt ends without a message.
    if (!signature) return
    const reply = asLogin(replyOf(await track(dispatch(loginUserBiometrics(signature, body)))))
    // The event and the refusal callback below are reached only when the server's answer isn't a
    // valid login.
    if (reply.ok) return onAccepted(reply.data)
    firebaseLogEvent('view_error_password_relogin')
    await onRefused(reply.message)
  }

  if (isLost)
    return (
      <AlertText
        text={t('relogin.biometric_lost')}
        textStyle={{ marginTop: 16, fontSize: 14, textAlign: 'center', color: colors.velmoraTextGrey }}
      />
    )
  if (!isOn) return null
  return (
    <>
      <OrLine text={t('common.or')} />
      <IconButton
        testID="relogin_biometrics_button"
        buttonText={t('relogin.biometric')}
        leftIconName="fingerprint"
        textColor={colors.velmoraTextGrey}
        customStyle={{
          borderWidth: 1,
          borderColor: colors.velmoraBorderDarkGrey,
          backgroundColor: colors.velmoraWhite,
        }}
        disabled={disabled}
        onPress={() => void start(signIn)}
      />
    </>
  )
}
