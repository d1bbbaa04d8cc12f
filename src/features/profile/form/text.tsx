import type { TextInputProps } from 'react-native'

import { textFrom } from '../../../api/replyShapes'
import { t, type TextKey } from '../../../texts/translator'
import { FormTextInput } from '../../../ui/FormTextInput'
import type { Field, FieldRules } from './Field'

interface Options extends FieldRules, Pick<TextInputProps, 'keyboardType' | 'maxLength' | 'autoCapitalize'> {
  placeholder?: TextKey
}

export function text(name: string, { placeholder, keyboardType, maxLength, autoCapitalize, ...rules }: Options) {
  const field: Field = {
    ...rules,
    name,
    begin: (record) => textFrom(record?.[name]),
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
    send: (value) => ({ [name]: value }),
  }
  return field
}
