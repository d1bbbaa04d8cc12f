import { validatePrice } from '../../../ui/validators'
import type { Circumstances } from './Field'

/** "1200.50" is an amount, "1,200" and "11%" are not. */
export const isNoAmount = (value: string, { stored }: Circumstances): boolean =>
  value !== '' && value !== stored && !validatePrice(value)
