import { text } from '../../../api/readers'
import { validatePrice } from '../../../ui/validators'
import type { Circumstances, Value } from './Field'

/** For a field in which blanks don't count. */
export const isBlank = (value: Value): boolean => !text(value).trim()

/** "1200.50" is an amount, "1,200" and "11%" aren't. An empty one isn't wrong, only missing. */
export const isWrongAmount = (value: string, { stored }: Pick<Circumstances, 'stored'>): boolean =>
  value !== '' && value !== stored && !validatePrice(value)
