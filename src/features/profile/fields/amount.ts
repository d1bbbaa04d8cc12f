import { validatePrice } from '../../../ui/validators'
import { withPoint } from '../../../ui/withPoint'
import type { Field } from './Field'
import { text, type TextOptions } from './text'

/** Money, or a percentage: "1200.50". "1,200" and "11%" are none. What is empty isn't wrong, only missing. */
export const amount = (name: string, options: TextOptions): Field => ({
  ...text(name, {
    ...options,
    isRefused: (value, { stored }) => value !== '' && value !== stored && !validatePrice(value),
  }),
  // Not as it is typed: on its way to "1,200" it says "1,20".
  settle: async (value) => (typeof value === 'string' ? withPoint(value) : value),
})
