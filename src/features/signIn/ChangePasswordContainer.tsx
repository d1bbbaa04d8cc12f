/*
 * Lets a user replace the password and then logs them out. It serves signed-in users and those
 * whose password has expired; the latter bring their token as a prop, and their analytics events
 * get names of their own. A press runs the local check, the request, the success message and the
 * logout in that order, and a fault or failure ends it early with the form still open. Branding
 * affects the look only.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { authActionExecute } from '../../actions/auth'
import { isText } from '../../api/apiResponse'
import { isUnanswered, replyOf } from '../../api/reply'
import { ownToken } from '../../api/session'
import { useAppDispatch, useCall } from '../../api/useCall'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { notify, notifyFailure } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { Icons } from '../../ui/Icons'
import { passwordInput } from '../../ui/passwordInput'
import { useBranding } from '../../ui/useBranding'
import { stayWhileSending, useGuardedBack } from '../../ui/useGuardedBack'
import { useIsBranded } from '../../ui/useIsBranded'
import { AccountForm } from './AccountForm'
import { passwordFault } from './passwordFault'
import { ShowPasswords } from './ShowPasswords'
import { useLogout } from './useLogout'

interface Props {
  /**
   * Changes only the names of the events. Which token is used depends on the other prop.
   */
  passwordIsExpired?: boolean
  /** Of a user whose password has expired: nothing is stored of them yet. */
  userToken?: string
}

/**
 * The names are both the keys of the typed state and the keys of the request body, so renaming one
 * changes what is sent.
 */
const fields = [
  { name: 'current_password', label: 'change_password.current', event: 'current', autoComplete: 'current-password' },
  { name: 'password', label: 'change_password.new', event: 'new', autoComplete: 'new-password' },
  { name: 'password_confirmation', label: 'change_password.retype', event: 'confirm', autoComplete: 'new-password' },
] as const

/** After the change the user signs in with the new password. */
export default function ChangePasswordContainer({ passwordIsExpired, userToken }: Props) {
  const scene = useScene()
  const dispatch = useAppDispatch()
  const { busy, isBusy, track } = useCall()
  const logout = useLogout()
  const branding = useBranding()
  const isBranded = useIsBranded()
  const goBack = useGuardedBack(false)
  const [passwords, setPasswords] = useState({ current_password: '', password: '', password_confirmation: '' })
  const [hidePassword, setHidePassword] = useState(true)

  // An expired password turns 'view_change_password_screen' into
  // 'view_change_password_screen_expired'.
  const eventOf = (event: string) => (passwordIsExpired ? `${event}_expired` : event)
  const log = (event: string) => firebaseLogEvent(eventOf(event))

  async function send() {
    // The token handed in comes first; the session is asked only when there is none.
    const token = userToken ?? (await ownToken())
    return replyOf(await dispatch(authActionExecute(token, 'post_changePassword', passwords)))
  }

  async function changePassword() {
    if (isBusy()) return
    log('click_change_password_')
    // The two new entries are checked on the device, so a fault costs no request. The result is
    // the last part of a text key, and each possible fault needs a text under
    // 'alert.change_password'.
    const fault = passwordFault(passwords.password, passwords.password_confirmation)
    if (fault) return notify('', t(`alert.change_password.${fault}`))
    const reply = await track(stayWhileSending(scene.key, send()))
    if (!reply.ok) {
      log('view_error_change_password')
      // No answer doesn't mean no change: the new password may already count. This case therefore
      // gets its own text, and has to be told apart before the general failure below.
      if (isUnanswered(reply)) return notifyFailure(reply, undefined, t('alert.change_password.no_reply'))
      // The server's own words are preferred, with a general text where it sent none.
      return notify(t('common.oops'), reply.body?.words ?? t('alert.change_password.fail'))
    }
    // A text in the reply is the user's new token. It replaces the stored one before the logout
    // starts. A user with an expired password has no stored login to update.
    if (!userToken && isText(reply.data)) await storage.update('account_login', { token: reply.data })
    await notify(t('common.success'), t('alert.change_password.success'))
    log('click_ok_change_password')
    // Tracked as well, so the form stays busy until the logout is done.
    await track(logout())
  }

  return (
    <AccountForm
      title={t('change_password.title')}
      onBack={goBack}
      backEvent={eventOf('click_back_change_password')}
      busy={busy}
      firebase={{
        sceneName: 'change_password_screen',
        className: 'ChangePasswordScreen',
        logEvent: eventOf('view_change_password_screen'),
      }}
      branding={isBranded ? branding : undefined}
      submit={{ buttonText: t('change_password.title'), onPress: changePassword }}
    >
      {fields.map(({ name, label, event, autoComplete }) => (
        <FormTextInput
          key={name}
          heading={t(label)}
          placeholder={t(label)}
          autoComplete={autoComplete}
          {...passwordInput(hidePassword)}
          value={passwords[name]}
          onChangeText={(text) => setPasswords((typed) => ({ ...typed, [name]: text }))}
          onFocus={() => log(`focus_${event}_change_password`)}
        />
      ))}
      <AppText textStyle={styles.guide}>{t('change_password.guide')}</AppText>
      <View style={styles.row}>
        <Icons name="icon-information-line1" size={18} color={colors.velmoraTextRed} />
        <AppText textStyle={[styles.guide, styles.warning]}>{t('change_password.logout_guide')}</AppText>
      </View>
      <ShowPasswords
        areHidden={hidePassword}
        text={t(hidePassword ? 'change_password.show' : 'change_password.hide')}
        onPress={() => {
          setHidePassword(!hidePassword)
          // The variable still holds the value from before the press, so true here means that the
          // passwords are about to be shown.
          log(hidePassword ? 'click_show_change_password' : 'click_hide_change_password')
        }}
      />
    </AccountForm>
  )
}

const styles = StyleSheet.create({
  guide: { flexShrink: 1, fontSize: 14, color: colors.velmoraTextGrey },
  warning: { color: colors.velmoraTextRed },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
})
