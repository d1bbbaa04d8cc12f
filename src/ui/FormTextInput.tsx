/*
 * Draws two kinds of form field in one frame: Underlined sets heading, icon, line and error
 * message around its children. FormTextInput fills it with a text input and tracks the focus that
 * colours the line; FormValueBox fills it with a button showing a value chosen elsewhere. Neither
 * holds the value in state of its own.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

import { t } from '../texts/translator'
import { AlertText } from './AlertText'
import { appStyle } from './appStyle'
import { AppText } from './AppText'
import { AppTextInput, type AppTextInputProps } from './AppTextInput'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface FrameProps {
  heading?: string
  iconName?: Glyph
  /** Reddens the line; the message stands below it. */
  error?: boolean
  /**
   * Has no effect unless error is set as well.
   */
  errorMsg?: string
  inFocus?: boolean
  containerStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

function Underlined({ heading, iconName, error, errorMsg, inFocus, containerStyle, children }: FrameProps) {
  // An error wins over focus: a field with both stays red, and orange appears only when there is
  // no error.
  const line = error ? colors.velmoraFontRed : inFocus ? colors.velmoraOrange : colors.velmoraBorderDarkGrey
  return (
    <View style={containerStyle}>
      {heading ? (
        // The control below says it.
        <AppText aria-hidden textStyle={appStyle.formDefaultHeading}>
          {heading}
        </AppText>
      ) : null}
      <View style={[styles.row, { borderColor: line }]}>
        {iconName ? <Icons name={iconName} size={25} color={colors.velmoraFontGrey} /> : null}
        {children}
      </View>
      <AlertText text={error && errorMsg} textStyle={styles.fault} />
    </View>
  )
}

/**
 * Focus is left out on both sides because FormTextInput supplies it from its own state.
 */
type EntryProps = Omit<FrameProps, 'inFocus' | 'children'> &
  Omit<AppTextInputProps, 'onFocusChange'> & {
    /** Adds an eye that shows and hides the text. */
    onToggleVisibility?: () => void
  }

/** A text field with a line below it. */
export function FormTextInput(props: EntryProps) {
  // Whatever isn't named here goes on to AppTextInput. The order of its props matters: aria-label
  // stands before the spread, so a caller's own label replaces the heading, while onFocusChange
  // stands after it and can't be replaced. The eye doesn't change secureTextEntry itself; the
  // caller has to flip it in onToggleVisibility, and icon and label follow.
  const { heading, iconName, error, errorMsg, containerStyle, onToggleVisibility, style, ...input } = props
  const [inFocus, setInFocus] = useState(false)
  return (
    <Underlined {...{ heading, iconName, error, errorMsg, containerStyle, inFocus }}>
      <AppTextInput
        aria-label={heading}
        {...input}
        onFocusChange={setInFocus}
        style={[styles.text, input.editable === false && styles.readOnly, style]}
      />
      {onToggleVisibility ? (
        <Touchable
          role="button"
          aria-label={t(input.secureTextEntry ? 'accessibility.show_password' : 'accessibility.hide_password')}
          onPress={onToggleVisibility}
          style={styles.eye}
        >
          <Icons
            name={input.secureTextEntry ? 'eye-off' : 'eye'}
            size={20}
            color={input.secureTextEntry ? colors.velmoraFontGrey : colors.velmoraOrange}
          />
        </Touchable>
      ) : null}
    </Underlined>
  )
}

type ValueProps = Omit<FrameProps, 'inFocus' | 'children'> & {
  placeholder?: string
  /**
   * An empty string counts as no value: the placeholder shows instead, in grey.
   */
  textValue?: string
  onPress: () => void
  disabled?: boolean
}

/** Looks like the text field, and opens something that chooses the value. */
export function FormValueBox({ placeholder, textValue, onPress, disabled, ...frame }: ValueProps) {
  // The button's label gathers what the frame shows around it: heading "Start", value "09:00" and
  // error "Too early" give "Start, 09:00, Too early". Missing parts are filtered out, so no stray
  // commas remain.
  return (
    <Underlined {...frame}>
      <Touchable
        role="button"
        aria-label={[frame.heading, textValue || placeholder, frame.error && frame.errorMsg].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={onPress}
        style={[styles.valueBox, disabled && styles.disabled]}
      >
        <AppText numberOfLines={2} textStyle={[styles.text, styles.value, !textValue && styles.readOnly]}>
          {textValue || placeholder}
        </AppText>
        <Icons name="arrow-right" size={14} color={colors.velmoraFontGrey} />
      </Touchable>
    </Underlined>
  )
}

/**
 * Padding of 12 around the eye's icon of 20 makes 44 to touch, and the margin of -12 moves the
 * icon back to the row's right end.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8, borderBottomWidth: 1 },
  text: { fontSize: 14, fontWeight: '500' },
  readOnly: { color: colors.velmoraTagFontGrey },
  eye: { padding: 12, marginRight: -12 },
  fault: { fontWeight: '600', color: colors.velmoraFontRed },
  disabled: { opacity: 0.5 },
  valueBox: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 8 },
  // A browser would draw the third line of a long text into a padding.
  value: { flex: 1, minWidth: 0, marginVertical: 12 },
})
