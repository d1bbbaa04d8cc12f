/*
 * Draws the sign-in form for a user whom the device doesn't hold as signed in, with three ways in:
 * username and password, Google, and Microsoft. Each runs inside `start` from `useSignIn`. The two
 * services first yield an account, which `ssoIdentity` shapes for `signInWithIdentity`. A password
 * attempt reports back as text in `errorMsg`, which marks both fields, while a service that fails
 * raises and ends in a dialog.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, type TextInput } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { bugsnagNotify } from '../../platform/crashReports'
import { hasGoogleSignIn, signInWithGoogle, signOutOfGoogle } from '../../platform/googleSignIn'
import { hasMicrosoftSignIn, signInWithMicrosoft } from '../../platform/microsoftSignIn'
import { open } from '../../platform/navigation'
import { refuseMessages } from '../../platform/push'
import { storage } from '../../platform/storage'
import { t } from '../../texts/translator'
import { notify } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { IconButton } from '../../ui/IconButton'
import { Picture } from '../../ui/Picture'
import { TextLink } from '../../ui/TextLink'
import { useScreenView } from '../../ui/useScreenView'
import { OrLine } from './OrLine'
import { PasswordField } from './PasswordField'
import { SignInScreen } from './SignInScreen'
import { SsoButton } from './SsoButton'
import { ssoIdentity } from './ssoIdentity'
import { useSignIn } from './useSignIn'

export default function LoginContainer() {
  const { busy, isConnected, track, start, signInWithPassword, signInWithIdentity } = useSignIn('login')
  const passwordField = useRef<TextInput>(null)
  const [username, setUsername] = useState('')
  const [password, setPassword] = useState('')
  const [errorMsg, setErrorMsg] = useState('')
  useScreenView({ sceneName: 'login_screen', className: 'LoginScreen', logEvent: 'view_login_screen' })

  useEffect(() => {
    // So that Google asks again which account is meant.
    void signOutOfGoogle()
    // Storage answers after the first render, so the updater looks at what the field holds by
    // then: with "ann" already typed a stored "bob" is dropped, while an empty field takes "bob".
    void storage.get('last_username').then((last) => last && setUsername((typed) => typed || last))
  }, [])

  // Nobody is signed in. The server may go on sending messages for whoever was, as when it hasn't heard of the logout.
  useEffect(() => void refuseMessages(), [isConnected])

  // Gives the text for what is missing, or an empty string for a complete form, which `submit`
  // takes as leave to go on. Spaces alone count as missing: a username of two spaces with the
  // password "x" yields the username text.
  function missingField(): string {
    if (!username.trim() && !password.trim()) return t('validation.generic')
    if (!username.trim()) return t('validation.username')
    return password.trim() ? '' : t('validation.password')
  }

  function submit() {
    const missing = missingField()
    // With a complete form this is an empty string, so it also clears the message of the attempt
    // before.
    setErrorMsg(missing)
    // The username goes out trimmed, but the password exactly as typed, since spaces may belong to
    // it. The text that comes back becomes the new message.
    if (!missing) void start(async () => setErrorMsg(await signInWithPassword(username.trim(), password)))
  }

  async function reportFailure(error: unknown) {
    bugsnagNotify(error)
    await notify(t('alert.sso_microsoft.title'), t('alert.sso_microsoft.subtitle'))
  }

  async function googleSignIn() {
    firebaseLogEvent('click_sign_in_google')
    try {
      const account = await track(signInWithGoogle())
      // No account counts as the user's own cancelling: it is logged and the form stays, without
      // the dialog that an error brings.
      if (!account) return firebaseLogEvent('view_cancel_login_google_sso')
      // The `await` keeps this call inside the `try`, so that its failure reaches `reportFailure`
      // too.
      await signInWithIdentity(ssoIdentity.google(account), 'google')
    } catch (error) {
      await reportFailure(error)
    }
  }

  async function microsoftSignIn() {
    firebaseLogEvent('click_sign_in_login_O365_sso')
    try {
      const account = await track(signInWithMicrosoft())
      // ReLoginContainer needs this id to sign in silently later. The sign-in doesn't wait for the
      // write, and the write has its own `catch`, because a promise that isn't awaited is out of
      // reach of the one below.
      storage.save('microsoft_account_identifier', { userId: account.userId }).catch(bugsnagNotify)
      await signInWithIdentity(ssoIdentity.microsoft(account), 'microsoft')
    } catch (error) {
      await reportFailure(error)
    }
  }

  return (
    <SignInScreen busy={busy}>
      <Picture source={require('../../resources/assets/logo.png')} style={styles.logo} label="Tavlo" />
      <FormTextInput
        testID="login_username_input"
        placeholder={t('placeholder.username')}
        iconName="profile"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="username"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => passwordField.current?.focus()}
        value={username}
        onChangeText={setUsername}
        onFocus={() => firebaseLogEvent('focus_enter_username_login')}
        error={errorMsg !== ''}
      />
      <PasswordField
        ref={passwordField}
        step="login"
        value={password}
        onChangeText={setPassword}
        onSubmit={submit}
        errorMsg={errorMsg}
      />
      <IconButton
        testID="login_submit_button"
        buttonText={t('login.username')}
        iconName="arrow-right"
        onPress={submit}
      />
      {hasGoogleSignIn || hasMicrosoftSignIn ? <OrLine text={t('login.sso_helper_text')} /> : null}
      {hasGoogleSignIn ? (
        <SsoButton
          image={require('../../resources/assets/google.png')}
          text={t('login.sso_google')}
          disabled={!isConnected}
          onPress={() => void start(googleSignIn)}
        />
      ) : null}
      {hasMicrosoftSignIn ? (
        <SsoButton
          image={require('../../resources/assets/microsoft.png')}
          text={t('login.sso_microsoft')}
          disabled={!isConnected}
          onPress={() => void start(microsoftSignIn)}
        />
      ) : null}
      <TextLink
        testID="login_forgot_password_button"
        text={t('common.forgot_password')}
        onPress={() => {
          firebaseLogEvent('click_forgot_password_login')
          // The message belongs to an attempt that is over, so it shouldn't greet the user on the
          // way back.
          setErrorMsg('')
          open('ResetPassword', { username, event: 'login' })
        }}
      />
    </SignInScreen>
  )
}

const styles = StyleSheet.create({
  logo: { width: 160, height: 40, alignSelf: 'center', marginBottom: 24 },
})
