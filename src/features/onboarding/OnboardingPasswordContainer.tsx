/*
 * Lets an invited person choose a password, then signs them in with the token that the server
 * returns. `submit` checks the two entries locally, sends them with the invitation's email and
 * token, stores the login and only then resets navigation. Both inputs are drawn from `fields` and
 * share one `passwords` object and one switch for hiding the text.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

import { authActionExecute } from '../../actions/auth'
import { asText } from '../../api/reply'
import { keepLogin } from '../../api/session'
import { useCall } from '../../api/useCall'
import { AppConfig } from '../../platform/configuration'
import { open, reset } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { notify } from '../../ui/dialogs'
import { FormTextInput } from '../../ui/FormTextInput'
import { passwordInput } from '../../ui/passwordInput'
import { TextLink } from '../../ui/TextLink'
import { AccountForm } from '../signIn/AccountForm'
import { passwordFault } from '../signIn/passwordFault'
import { ShowPasswords } from '../signIn/ShowPasswords'

/**
 * Turns each result of `passwordFault` into a text key; a new kind of fault there needs an entry
 * here.
 */
const faults = {
  min_length: 'alert.onboarding.passeord_char_err',
  alphanumeric: 'alert.onboarding.password_err',
  not_match: 'alert.onboarding.passeord_match_err',
} as const

/**
 * `name` is at once the key in `passwords`, the name of the field in the request and the React
 * key. `heading` also yields the placeholder by adding `_label`, so each heading needs that second
 * text.
 */
const fields = [
  { name: 'password', heading: 'onboarding.onboarding_form.password' },
  { name: 'password_confirmation', heading: 'onboarding.onboarding_form.retype_password' },
] as const

/**
 * Both values come from the reply to the invitation code and are sent back with the new password.
 */
interface Props {
  email: string
  token: string
}

/** Sets the first password of somebody who was invited. */
export default function OnboardingPasswordContainer({ email, token }: Props) {
  const { busy, isBusy, call } = useCall()
  // The keys are spread into the request as they stand, so renaming one changes what the server
  // receives.
  const [passwords, setPasswords] = useState({ password: '', password_confirmation: '' })
  const [hidePassword, setHidePassword] = useState(true)

  // Returns early when a call is under way, so a second tap does not send the password twice. A
  // local fault or a refusal by the server is shown in a dialog, and the typed passwords stay for
  // another try.
  async function submit() {
    if (isBusy()) return
    const fault = passwordFault(passwords.password, passwords.password_confirmation)
    if (fault) return notify(t(faults[fault]))
    // Two tokens are in play: the one sent comes from the invitation, while the text in the reply
    // is the one kept for the session.
    const reply = await call(authActionExecute, 'post_resetPassword', { email, ...passwords, token }).then(asText)
    if (!reply.ok) return notify(reply.message)
    // Without a name the next start of the application asks for a proper sign-in.
    await keepLogin({ username: '', name: '', token: reply.data, loginMethod: 'password' })
    // Comes after the awaited `keepLogin`, so the main screens do not start before the login is
    // stored. Resetting rather than opening replaces the onboarding scenes.
    reset('navigationBar')
  }

  // The link's text doubles as the header of the web view that it opens.
  const link = (text: string, source: string) => (
    <TextLink text={text} onPress={() => open('WebViewContainer', { isLoading: true, source, headerText: text })} />
  )

  return (
    <AccountForm title="Create your account" busy={busy} submit={{ buttonText: t('common.continue'), onPress: submit }}>
      {fields.map(({ name, heading }) => (
        <FormTextInput
          key={name}
          heading={t(heading)}
          placeholder={t(`${heading}_label`)}
          autoComplete="new-password"
          {...passwordInput(hidePassword)}
          value={passwords[name]}
          onChangeText={(text) => setPasswords((typed) => ({ ...typed, [name]: text }))}
        />
      ))}
      <AppText textStyle={styles.rule}>{t('alert.onboarding.password_format_err')}</AppText>
      <ShowPasswords
        areHidden={hidePassword}
        text={t(hidePassword ? 'onboarding.onboarding_form.show_password' : 'onboarding.onboarding_form.hide_password')}
        onPress={() => setHidePassword(!hidePassword)}
      />
      <View style={styles.consent}>
        <AppText textStyle={styles.text}>{t('onboarding.onboarding_form.click_agree')}</AppText>
        {link(t('onboarding.onboarding_form.terms_of_use'), AppConfig.TERMS)}
        <AppText textStyle={styles.text}>{t('onboarding.onboarding_form.and')}</AppText>
        {link(t('onboarding.onboarding_form.privacy_policy'), AppConfig.PRIVACY_POLICY)}
      </View>
    </AccountForm>
  )
}

const styles = StyleSheet.create({
  rule: { fontSize: 14, color: colors.velmoraLinkBlue },
  text: { fontSize: 14, textAlign: 'center', color: colors.velmoraTextGrey },
  consent: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', columnGap: 8 },
})
