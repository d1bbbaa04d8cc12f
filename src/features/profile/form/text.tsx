/*
 * Makes a field for typed text: `begin` takes it from the record under `name`, `input` draws it
 * and `send` puts it into the body, perhaps under another name.
 */
import type { TextInputProps } from 'react-native'

import { entered, number, text as textOf } from '../../../api/readers'
import { t, type TextKey } from '../../../texts/translator'
import { FormTextInput } from '../../../ui/FormTextInput'
import type { Field, FieldRules } from './Field'

interface Options
  extends FieldRules, Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoCapitalize' | 'autoComplete'> {
  placeholder?: TextKey
  /** What it is called when it is sent. */
  sentAs?: string
  /** It is sent as a number, 0 when it is empty. */
  isNumber?: boolean
}

export function text(name: string, options: Options) {
  const { placeholder, sentAs = name, isNumber, ...others } = options
  // Settings of the keyboard go to the input alone; what remains are the rules that the field
  // itself carries.
  const { keyboardType, maxLength, autoCapitalize, autoComplete, ...rules } = others
  const field: Field = {
    ...rules,
    name,
    begin: (record) => (record ? entered(record[name]) : ''),
    input: ({ title, value, onChange, onSubmit }) => (
      <FormTextInput
        heading={title}
        placeholder={placeholder && t(placeholder)}
        value={textOf(value)}
        onChangeText={(typed) => onChange(typed)}
        onSubmitEditing={onSubmit}
        {...{ keyboardType, maxLength, autoCapitalize, autoComplete }}
      />
    ),
    // With `isNumber`, "1200.50" leaves as 1200.5 and an empty value as 0. Text that can't be read
    // as a number, such as "27,900.50", leaves unchanged instead of being lost.
    send: (value) => ({ [sentAs]: isNumber ? (number(value) ?? (value || 0)) : value }),
  }
  return field
}
