/*
 * Takes an invitation code, exchanges it for an email and a token, and passes both to the scene
 * that sets the password. Faults of either kind, an empty code or a refused one, end up in
 * `errorMsg` and appear under the input.
 */
import { useState } from 'react'

import { userActionExecute } from '../../actions/user'
import { record, text } from '../../api/readers'
import { as } from '../../api/reply'
import { useCall } from '../../api/useCall'
import { open } from '../../platform/navigation'
import { t } from '../../texts/translator'
import { AppText } from '../../ui/AppText'
import { colors } from '../../ui/colors'
import { FormTextInput } from '../../ui/FormTextInput'
import { AccountForm } from '../signIn/AccountForm'

/**
 * Both fields go on unchanged as the props of `OnboardingPasswordContainer`, so the names must
 * match there.
 */
const invitation = record({ email: text, token: text })

/** A newcomer begins with the code from the company's invitation. */
export default function OnboardingContainer() {
  const { busy, call } = useCall()
  const [invitationCode, setInvitationCode] = useState('')
  const [errorMsg, setErrorMsg] = useState('')

  async function submit() {
    // Drops whitespace anywhere, not just at the ends: `AB 12 cd` becomes `AB12cd`, and a code of
    // spaces alone counts as empty.
    const code = invitationCode.replace(/\s/g, '')
    if (!code) return setErrorMsg(t('alert.onboarding.invitation_code_err'))
    const reply = await call(userActionExecute, 'get_userOnboarding', {
      invitationCode: encodeURIComponent(code),
    }).then(as(invitation))
    if (!reply.ok) return setErrorMsg(reply.message)
    // Cleared before moving on, so that coming back does not show an old message.
    setErrorMsg('')
    open('OnboardingPasswordContainer', reply.data)
  }

  return (
    <AccountForm title="Invitation code" busy={busy} submit={{ buttonText: t('common.continue'), onPress: submit }}>
      <FormTextInput
        placeholder={t('onboarding.invitation_code_label')}
        autoCapitalize="none"
        autoCorrect={false}
        value={invitationCode}
        onChangeText={setInvitationCode}
        error={errorMsg !== ''}
        errorMsg={errorMsg}
      />
      <AppText textStyle={{ fontSize: 14, color: colors.velmoraLinkBlue }}>
        {t('onboarding.first_invitation_code_label')}
      </AppText>
    </AccountForm>
  )
}
