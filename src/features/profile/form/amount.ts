import { text as textOf } from '../../../api/readers'
import { validatePrice } from '../../../ui/validators'
import { withPoint } from '../../../ui/withPoint'
import type { Field } from './Field'
import { text, type TextOptions } from './text'

/** Money, or a percentage: "1200.50". "1,200" and "11%" are none. What is empty isn't wrong, only missing. */
export function amount(name: string, options: TextOptions): Field {
  const field = text(name, {
    ...options,
    isRefused: (value, { stored }) => value !== '' && value !== stored && !validatePrice(value),
  })
  return {
    ...field,
    input: (input) => field.input({ ...input, onChange: (typed) => input.onChange(withPoint(textOf(typed))) }),
  }
}
