import { memo } from 'react'

import type { Field, Input, Value, Values } from './Field'

interface Props extends Omit<Input, 'onChange'> {
  field: Field
  change: (name: string, value: Value, more?: Values) => void
}

/** One field of a form. Only that in which the user types is drawn anew. */
export const FormField = memo(({ field, change, ...input }: Props) =>
  field.input({ ...input, onChange: (value, more) => change(field.name, value, more) }),
)
FormField.displayName = 'FormField'
