import { type Ref, useState } from 'react'
import { Platform, StyleSheet, TextInput, type TextInputProps } from 'react-native'

// Keeps the field in sight while the keyboard is open.
import '../platform/showField'
import { colors } from './colors'

export interface AppTextInputProps extends TextInputProps {
  ref?: Ref<TextInput>
  /** Told when the input takes the focus and when it loses it. */
  onFocusChange?: (inFocus: boolean) => void
}

/** Whoever presses Enter at a desk types on. A phone puts its keyboard away with the focus, also in its browser. */
const TYPES_ON = Platform.OS === 'web' && !matchMedia('(pointer: coarse)').matches

/** What every text field has inside its own frame. */
export function AppTextInput(props: AppTextInputProps) {
  // Most fields ask for something else than the user's own data, such as a spouse's. Phones and browsers would guess.
  const { autoComplete = 'off', onFocusChange, onFocus, onBlur, style, ...input } = props
  // A field of one line would drop the breaks of a text that has several.
  const [hasLines] = useState(() => /[\r\n]/.test(input.value ?? ''))
  const multiline = input.multiline || hasLines
  const name = input['aria-label'] ?? input.placeholder
  // A phone reads out the placeholder of an empty field by itself.
  const isSaid = Platform.OS !== 'web' && !input.value && name === input.placeholder
  return (
    <TextInput
      allowFontScaling={false}
      autoComplete={autoComplete}
      placeholderTextColor={colors.velmoraTagFontGrey}
      blurOnSubmit={TYPES_ON ? false : undefined}
      {...input}
      aria-label={isSaid ? undefined : name}
      // Android reads the text of a field in place of its name.
      accessibilityHint={Platform.OS === 'android' && input.value ? name : undefined}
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
