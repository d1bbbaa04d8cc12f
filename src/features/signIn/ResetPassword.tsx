/*
 * Asks the server, by username alone, to start a password reset. `handleSubmit` checks the field,
 * sends the request and shows the reply in an alert; once that is dismissed, the scene closes. A
 * failure without words from the server leaves the form open for another try. The `event` given by
 * the opener ends the names of what is logged here.
 */
import { useState } from 'react'

import { authActionExecute } from '../../actions/auth'
import { replyOf } from '../../api/reply'
import { useAppDispatch, useCall } from '../../api/useCall'
import { showAlert } from '../../platform/alert'
import { firebaseLogEvent } from '../../platform/analytics'
import { useScene } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { useBranding } from '../../ui/useBranding'
import { AccountForm } from './AccountForm'
import type { SignInStep } from './useSignIn'

interface Props {
  /**
   * What stood in the opener's field or record. It may be empty, as nothing needs to be typed
   * before this scene opens.
   */
  username: string
  /** The screen that opened this one. */
  event: SignInStep
}

/** Has the server send a user who forgot the password the way to a new one. */
export default function ResetPassword({ username: known, event }: Props) {
  const scene = useScene()
  const dispatch = useAppDispatch()
  const { busy, isBusy, track } = useCall()
  const branding = useBranding()
  // The prop is only the starting value; after that the field belongs to the user.
  const [username, setUsername] = useState(known)
  const [errorMsg, setErrorMsg] = useState('')

  async function handleSubmit() {
    // The button and the keyboard's own key both lead here, so a second press during a call has to
    // be dropped.
    if (isBusy()) return
    if (!username) return setErrorMsg(t('reset_password.required_username'))
    setErrorMsg('')
    firebaseLogEvent(`click_continue_change_password_${event}`)
    // The token is `null` because nobody is signed in at this point.
    const reply = replyOf(await track(dispatch(authActionExecute(null, 'post_emailReset', { username }))))
    // A refusal that has words in its body goes on to the alert like a success. Only one without
    // them, for example with no body at all, stops here and keeps what was typed.
    if (!reply.ok && !reply.body?.words) return notify(t('common.oops'), reply.message)
    // The server says in words what it has done, or why it did nothing.
    await showAlert('', reply.message || t('common.success'), t('common.okay_got_it'))
    // Runs after the alert has been answered, so the scene doesn't close under a message still
    // being read.
    firebaseLogEvent(`click_ok_change_password_${event}`)
    scene.close()
  }

  return (
    <AccountForm
      title={t('reset_password.title')}
      backTestID="reset_password_back_button"
      backEvent={`click_back_change_password_screen_${event}`}
      busy={busy}
      firebase={{
        sceneName: `change_password_screen_${event}`,
        className: '',
        logEvent: `view_change_password_screen_${event}`,
      }}
      branding={branding?.is_enabled ? branding : undefined}
      submit={{ buttonText: t('common.continue'), onPress: handleSubmit, testID: 'reset_password_submit_button' }}
    >
      <FormTextInput
        testID="reset_password_username_input"
        placeholder={t('placeholder.username')}
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        value={username}
        onChangeText={setUsername}
        onFocus={() => firebaseLogEvent(`focus_enter_username_change_password_${event}`)}
        onSubmitEditing={handleSubmit}
        error={errorMsg !== ''}
        errorMsg={errorMsg}
      />
      <AppText textStyle={{ fontSize: 14, color: colors.velmoraLinkBlue }}>{t('reset_password.guide')}</AppText>
    </AccountForm>
  )
}
