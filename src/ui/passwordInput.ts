import type { TextInputProps } from 'react-native'

/** What every password field asks of the keyboard: also while the user looks at the password, nothing may learn it. */
export const passwordInput = (isHidden: boolean): TextInputProps => ({
  secureTextEntry: isHidden,
  keyboardType: isHidden ? 'default' : 'visible-password',
  autoCapitalize: 'none',
  autoCorrect: false,
  spellCheck: false,
})
