/*
 * Reads `account_login` from storage and greets its user by name, or logs out when that record is
 * incomplete. The stored login method chooses the way back in: one with an entry in `services`
 * gets that service's button, any other the password form, and `BiometricSignIn` stands below
 * either. All of them share `start`, `track` and the busy state of a single `useSignIn`, so the
 * screen is busy for one as for the other. Until the record has been read, only the empty frame
 * shows.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'

import type { SsoIdentity } from '../../actions/signIn'
import { firebaseLogEvent } from '../../platform/analytics'
import { bugsnagNotify } from '../../platform/crashReports'
import { signInWithGoogleSilently } from '../../platform/googleSignIn'
import { signInWithMicrosoftSilently } from '../../platform/microsoftSignIn'
import { keptNotice } from '../../platform/keptInput'
import { open } from '../../platform/navigation'
import { type AccountLogin, storage } from '../../platform/storage'
import { type TextKey, t } from '../../texts/translator'
import { AlertText } from '../../ui/AlertText'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { CompanyLogo } from '../../ui/CompanyLogo'
import { notify } from '../../ui/dialogs'
import { Heading } from '../../ui/Heading'
import { IconButton } from '../../ui/IconButton'
import { Picture } from '../../ui/Picture'
import { TextLink } from '../../ui/TextLink'
import { useBranding } from '../../ui/useBranding'
import { useScreenView } from '../../ui/useScreenView'
import { width } from '../../ui/windowSize'
import { BiometricSignIn } from './BiometricSignIn'
import { brandColors } from './brandColors'
import { PasswordField } from './PasswordField'
import { SignInScreen } from './SignInScreen'
import { SsoButton } from './SsoButton'
import { ssoIdentity } from './ssoIdentity'
import { useLogout } from './useLogout'
import { useSignIn } from './useSignIn'

/**
 * Ties a login method to its button and to the call that proves the user. `signInThrough` logs
 * `event` first and then acts on how `identify` ends: an identity signs in, an empty answer ends
 * the session, and an error leaves everything as it was.
 */
interface Service {
  image: ImageRequireSource
  label: TextKey
  event: string
  /** Nothing when the service asks for the user's credentials again. */
  identify: () => Promise<SsoIdentity | null | undefined>
}

/** Outside accounts sign their user in again without a question. */
const services: Partial<Record<AccountLogin['loginMethod'], Service>> = {
  google: {
    image: require('../../resources/assets/google.png'),
    label: 'relogin.sso_google',
    event: 'click_sign_in_google_relogin',
    async identify() {
      const account = await signInWithGoogleSilently()
      // The `&&` hands an empty account on as it is, which `signInThrough` takes for an expired
      // sign-in.
      return account && ssoIdentity.google(account)
    },
  },
  microsoft: {
    image: require('../../resources/assets/microsoft.png'),
    label: 'relogin.sso_microsoft',
    event: 'click_sign_in_relogin_O365_sso',
    async identify() {
      // LoginContainer saves this id at a Microsoft sign-in. Without it there is no account to ask
      // for, so Microsoft isn't called and the answer is empty.
      const known = await storage.get('microsoft_account_identifier')
      const account = known && (await signInWithMicrosoftSilently(known.userId))
      return account && ssoIdentity.microsoft(account)
    },
  },
}

interface Props {
  /** The user has signed in on another device. */
  unauthenticated?: boolean
  /** For whom half-filled forms are kept: managers' names, or nobody's. */
  inputKeptFor?: string[]
}

/** Asks a user whom the device knows to prove once more who they are. */
export default function ReLoginContainer({ unauthenticated, inputKeptFor = [] }: Props) {
  const logout = useLogout()
  const { busy, isBusy, isConnected, track, start, ...signIn } = useSignIn('relogin')
  const stored = useBranding()
  // A stored design that is switched off counts as none. The logo, the colours and the credit line
  // below can therefore test `branding` alone.
  const branding = stored?.is_enabled ? stored : undefined
  const [account, setAccount] = useState<AccountLogin>()
  const [password, setPassword] = useState('')
  // Starts with the reason why the user was sent here, if there is one, and gives way to the
  // outcome of the next password attempt.
  const [errorMsg, setErrorMsg] = useState(unauthenticated ? t('alert.relogin.device_err') : '')
  useScreenView({ sceneName: 'relogin_screen', className: 'ReloginScreen', logEvent: 'view_relogin_screen' })

  async function logoutNow() {
    // Asked at the moment of the call, so that a logout can't start in the middle of a sign-in or
    // of another logout.
    if (isBusy()) return
    firebaseLogEvent('click_logout_relogin')
    await track(logout())
  }

  // All three fields must be filled: a record with a username and a token but an empty name is
  // logged out as well. As an effect event it can use the current `logoutNow` without being a
  // dependency, so the effect below runs once per mount.
  const greet = useEffectEvent((known?: AccountLogin) => {
    if (known?.username && known.token && known.name) setAccount(known)
    else void logoutNow()
  })

  useEffect(() => {
    void storage.get('account_login').then(greet)
  }, [])

  // Stands below the hooks, because React needs the same ones in the same order on each render.
  // From here on the account is known to be there.
  if (!account) return <SignInScreen busy={busy} />
  const { username, name, loginMethod } = account
  const service = services[loginMethod]

  function submit() {
    // Cleared before the attempt starts, so that an old message doesn't stand beside a running
    // call.
    setErrorMsg('')
    void start(async () => {
      firebaseLogEvent('click_sign_in_password_relogin')
      setErrorMsg(await signIn.signInWithPassword(username.trim(), password))
    })
  }

  // Signs in again through the service of the stored account. The two lines after the `catch` are
  // reached only when `identify` ends without an identity, since both other outcomes return
  // earlier.
  async function signInThrough({ event, identify }: Service) {
    firebaseLogEvent(event)
    try {
      const identity = await track(identify())
      if (identity) return signIn.signInWithIdentity(identity, loginMethod)
    } catch (error) {
      // A service that can't be reached says nothing about the session: the user stays and can try again.
      bugsnagNotify(error)
      return notify(t('common.oops'), t('common.please_retry'))
    }
    // Awaited before the logout begins, so that the user learns the reason while still on this
    // screen.
    await notify('', t('alert.relogin.expired_sso'))
    // Passes its own list of keys to keep. `last_username` is on it, and LoginContainer fills its
    // field from that key.
    await track(logout(['last_username', 'push_token']))
  }

  return (
    <SignInScreen busy={busy}>
      {branding?.logo ? (
        <CompanyLogo logo={branding.logo} style={styles.logo} />
      ) : (
        <Picture source={require('../../resources/assets/logo.png')} style={styles.logo} label="Tavlo" />
      )}
      <Heading level={1} textStyle={styles.welcome}>
        {t('relogin.welcome', { name })}
      </Heading>
      <AlertText text={keptNotice(inputKeptFor)} textStyle={styles.kept} />
      {service ? (
        <SsoButton
          image={service.image}
          text={t(service.label)}
          disabled={!isConnected}
          onPress={() => void start(() => signInThrough(service))}
        />
      ) : (
        <>
          <PasswordField
            step="relogin"
            value={password}
            onChangeText={setPassword}
            onSubmit={submit}
            errorMsg={errorMsg}
          />
          <IconButton
            testID="relogin_submit_button"
            buttonText={t('relogin.sign_in')}
            iconName="arrow-right"
            disabled={!isConnected}
            onPress={submit}
            {...brandColors(branding)}
          />
        </>
      )}
      <BiometricSignIn
        username={username}
        disabled={!isConnected}
        start={start}
        track={track}
        onAccepted={(reply) => signIn.finishWithoutPassword(reply, username, loginMethod)}
        onRefused={(message) => (service ? notify('', message) : setErrorMsg(message))}
      />
      <TextLink
        testID="relogin_forgot_password_button"
        text={t('common.forgot_password')}
        color={branding?.brand_color}
        onPress={() => {
          firebaseLogEvent('click_forgot_password_relogin')
          // Clears the message, including the one about another device, before the user leaves for
          // the other scene.
          setErrorMsg('')
          // ResetPassword works `event` into the names that it logs, so a reset begun here is told
          // apart from one begun at the login screen.
          open('ResetPassword', { username, event: 'relogin' })
        }}
      />
      {branding ? (
        <View style={styles.credit}>
          <AppText textStyle={styles.small}>{t('relogin.powered_by')}</AppText>
          <Picture source={require('../../resources/assets/logo.png')} style={styles.smallLogo} label="Tavlo" />
        </View>
      ) : null}
      <View style={styles.otherUser}>
        <AppText textStyle={styles.small}>{t('relogin.not_your_account')}</AppText>
        <TextLink
          testID="relogin_logout_button"
          text={t('relogin.logout')}
          color={branding?.brand_color}
          onPress={() => void logoutNow()}
        />
      </View>
    </SignInScreen>
  )
}

/**
 * The logo's width is worked out once, as the module loads: in a window 400 wide it is 140, and it
 * stays so when the window changes later.
 */
const styles = StyleSheet.create({
  logo: { width: width * 0.35, height: 72, alignSelf: 'center', marginBottom: 8 },
  welcome: { marginBottom: 24, fontSize: 20, fontWeight: '700', textAlign: 'center' },
  kept: { marginBottom: 16, fontSize: 14, textAlign: 'center', color: colors.velmoraTextGrey },
  credit: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  smallLogo: { width: 72, height: 20 },
  otherUser: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
  small: { fontSize: 14, color: colors.velmoraTagFontGrey },
})
