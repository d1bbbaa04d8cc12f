import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet } from 'react-native'

import { firebaseLogEvent } from '../../platform/analytics'
import { useIsOnTop } from '../../platform/navigation'
import { t } from '../../texts/translator'
import type { AppTextInputProps } from '../../ui/AppTextInput'
import { FormTextInput } from '../../ui/FormTextInput'
import { passwordInput } from '../../ui/passwordInput'
import type { SignInStep } from './useSignIn'

interface Props extends Pick<AppTextInputProps, 'ref'> {
  step: SignInStep
  value: string
  onChangeText: (text: string) => void
  onSubmit: () => void
  /** Why the last attempt failed. */
  errorMsg: string
}

/** Masked until the user looks at it; the keyboard's own button signs in. */
export function PasswordField({ ref, step, value, onChangeText, onSubmit, errorMsg }: Props) {
  const [isHidden, setIsHidden] = useState(true)
  const isOnTop = useIsOnTop()
  // Whoever comes back to it may be somebody else.
  const forget = useEffectEvent(() => onChangeText(''))
  useEffect(() => {
    if (!isOnTop) forget()
  }, [isOnTop])

  return (
    <FormTextInput
      ref={ref}
      testID={`${step}_password_input`}
      placeholder={t('placeholder.password')}
      iconName="locker"
      autoComplete="current-password"
      {...passwordInput(isHidden)}
      onToggleVisibility={() => {
        setIsHidden(!isHidden)
        firebaseLogEvent(`click_${isHidden ? 'show' : 'hide'}_password_${step}`)
      }}
      returnKeyType="done"
      onSubmitEditing={onSubmit}
      value={value}
      onChangeText={onChangeText}
      onFocus={() => firebaseLogEvent(`focus_enter_password_${step}`)}
      error={errorMsg !== ''}
      errorMsg={errorMsg}
      containerStyle={styles.field}
    />
  )
}

const styles = StyleSheet.create({
  // With room for two lines of an error, so that the page stands still when one appears.
  field: { minHeight: 84 },
})
