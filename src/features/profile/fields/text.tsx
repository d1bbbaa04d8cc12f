/*
 * Makes a field for typed text. The options go three ways: keyboard settings to the input,
 * placeholder and sent name to the functions here, and the rest into the field as its rules.
 */
import type { TextInputProps } from 'react-native'

import { entered, text as textOf } from '../../../api/readers'
import { t, type TextKey } from '../../../texts/translator'
import { FormTextInput } from '../../../ui/FormTextInput'
import type { Field, FieldRules, Value } from './Field'

/** For a text in which blanks don't count. */
export const isBlank = (value: Value): boolean => !textOf(value).trim()

export interface TextOptions
  extends FieldRules, Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoCapitalize' | 'autoComplete'> {
  placeholder?: TextKey
  /** What it is called when it is sent. */
  sentAs?: string
}

export function text(name: string, options: TextOptions): Field {
  const { placeholder, sentAs = name, ...others } = options
  // What isn't taken out here ends up among the rules, so a further input setting must be named
  // here and handed on below.
  const { keyboardType, maxLength, autoCapitalize, autoComplete, ...rules } = others
  return {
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
    // Goes out as it stands: an empty text stays '', where a date would send null.
    send: (value) => ({ [sentAs]: value }),
  }
}
