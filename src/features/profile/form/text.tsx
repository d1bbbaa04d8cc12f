import type { TextInputProps } from 'react-native'

import { textFrom } from '../../../api/replyShapes'
import { t, type TextKey } from '../../../texts/translator'
import { FormTextInput } from '../../../ui/FormTextInput'
import type { Field, FieldRules } from './Field'

interface Options extends FieldRules, Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoCapitalize'> {
  placeholder?: TextKey
  /** What it is called when it is sent. */
  sentAs?: string
  /** It is sent as a number, 0 when it is empty. */
  isNumber?: boolean
}

export function text(name: string, options: Options) {
  const { placeholder, sentAs = name, isNumber, keyboardType, maxLength, autoCapitalize, ...rules } = options
  const field: Field = {
    ...rules,
    name,
    // A field that the server has as null goes back as null.
    begin: (record) => (record && record[name] == null ? null : textFrom(record?.[name])),
    input: ({ title, value, onChange, onSubmit }) => (
      <FormTextInput
        heading={title}
        placeholder={placeholder && t(placeholder)}
        value={textFrom(value)}
        onChangeText={(typed) => onChange(typed)}
        onSubmitEditing={onSubmit}
        {...{ keyboardType, maxLength, autoCapitalize }}
      />
    ),
    send: (value) => ({ [sentAs]: isNumber && !isNaN(Number(value)) ? Number(value) : value }),
  }
  return field
}
