import type { Field, Input, Value, Values } from './Field'

interface Props extends Omit<Input, 'onChange'> {
  field: Field
  change: (name: string, value: Value, more?: Values) => void
}

/** One field of a form. It is drawn anew when its own value changes. */
export const FormField = ({ field, change, ...input }: Props) =>
  field.input({ ...input, onChange: (value, more) => change(field.name, value, more) })
