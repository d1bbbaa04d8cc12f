import { type Ref, useState } from 'react'
import { StyleSheet, TextInput, type TextInputProps } from 'react-native'

import { fieldProps } from '../platform/fieldProps'
// Keeps the field in sight while the keyboard is open.
import '../platform/showField'
import { colors } from './colors'

export interface AppTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>
  /** Told when the input takes the focus and when it loses it. */
  onFocusChange?: (inFocus: boolean) => void
}

/** What every text field has inside its own frame. */
export function AppTextInput({ onFocusChange, onFocus, onBlur, style, ...input }: AppTextInputProps) {
  // A field of one line would drop the breaks of a text that has several.
  const [hasLines] = useState(() => /[\r\n]/.test(input.value ?? ''))
  const multiline = input.multiline || hasLines
  return (
    <TextInput
      allowFontScaling={false}
      placeholderTextColor={colors.velmoraTagFontGrey}
      {...input}
      {...fieldProps(input)}
      // Most fields ask for something else than the user's own data, such as a spouse's. Phones and browsers would guess.
      autoComplete={input.autoComplete ?? 'off'}
      multiline={multiline}
      onFocus={(event) => {
        onFocusChange?.(true)
        onFocus?.(event)
      }}
      onBlur={(event) => {
        onFocusChange?.(false)
        onBlur?.(event)
      }}
      style={[styles.input, multiline && styles.severalLines, style]}
    />
  )
}

/** The height of a line of a long text. */
export const LINE = 20

const styles = StyleSheet.create({
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 12,
    fontFamily: 'Roboto',
    fontSize: 14,
    color: colors.velmoraBlack,
    // The frame shows the focus.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // It grows with its text, and from the sixth line on scrolls. Whole lines show: what scrolls would be drawn into a
  // padding, too, and be cut through at its edge.
  severalLines: {
    maxHeight: 5 * LINE,
    lineHeight: LINE,
    paddingVertical: 0,
    marginVertical: 12,
    textAlignVertical: 'top',
  },
})
