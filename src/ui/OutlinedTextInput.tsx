import { useState } from 'react'
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native'

import { AppText } from './AppText'
import { AppTextInput, LINE } from './AppTextInput'
import { colors } from './colors'
import type { Glyph } from './glyphs'
import { Icons } from './Icons'
import { Touchable } from './Touchable'

interface Props extends TextInputProps {
  /** The label on the top border. */
  header?: string
  rightIconName?: Glyph
  containerStyle?: StyleProp<ViewStyle>
}

/** A text field with a border all around. */
export function OutlinedTextInput({ header, rightIconName, containerStyle, style, ...input }: Props) {
  const [inFocus, setInFocus] = useState(false)
  const color = inFocus ? colors.velmoraOrange : undefined
  return (
    <View style={[styles.field, containerStyle]}>
      {header ? <Label text={header} color={color} /> : null}
      <View style={[styles.box, color && { borderColor: color }]}>
        <AppTextInput
          aria-label={header}
          {...input}
          onFocusChange={setInFocus}
          style={[input.multiline && styles.multiline, style]}
        />
        {rightIconName ? <Icons name={rightIconName} size={18} color={colors.velmoraFontDarkGrey} /> : null}
      </View>
    </View>
  )
}

interface ValueBoxProps {
  /** The label on the top border. */
  header?: string
  /** Inside the empty box. Without a header it becomes the label once there is a value. */
  placeholder: string
  /** What the value is, where neither says it. */
  label?: string
  textValue?: string
  onPress: () => void
  disabled?: boolean
  rightIconName?: Glyph
  containerStyle?: StyleProp<ViewStyle>
}

/** Looks like the text field, and opens something that chooses the value. */
export function OutlinedValueBox(props: ValueBoxProps) {
  const { header, placeholder, textValue, onPress, disabled, rightIconName, containerStyle } = props
  const shownLabel = header ?? (textValue && placeholder)
  return (
    <View style={[styles.field, containerStyle]}>
      {shownLabel ? <Label text={shownLabel} /> : null}
      <Touchable
        role="button"
        aria-label={[props.label ?? shownLabel, textValue || placeholder].filter(Boolean).join(', ')}
        disabled={disabled}
        onPress={onPress}
        style={[styles.box, disabled && styles.disabled]}
      >
        <AppText numberOfLines={2} textStyle={[styles.value, !textValue && styles.hint]}>
          {textValue || placeholder}
        </AppText>
        {rightIconName ? <Icons name={rightIconName} size={14} color={colors.velmoraFontDarkGrey} /> : null}
      </Touchable>
    </View>
  )
}

/** Sits on the border below it; a long one grows upwards. */
const Label = ({ text, color = colors.velmoraTagFontGrey }: { text: string; color?: string }) => (
  <AppText aria-hidden textStyle={[styles.label, { color }]}>
    {text}
  </AppText>
)

const styles = StyleSheet.create({
  field: { marginVertical: 8 },
  disabled: { opacity: 0.5 },
  box: {
    minHeight: 48,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.velmoraFontDarkGrey,
    backgroundColor: colors.velmoraWhite,
  },
  multiline: { minHeight: 3 * LINE },
  value: { flex: 1, marginVertical: 12, fontSize: 14, color: colors.velmoraTextGrey },
  hint: { color: colors.velmoraTagFontGrey },
  label: {
    zIndex: 1,
    alignSelf: 'flex-start',
    marginVertical: -8,
    marginHorizontal: 10,
    paddingHorizontal: 4,
    fontSize: 12,
    lineHeight: 16,
    backgroundColor: colors.velmoraWhite,
  },
})
