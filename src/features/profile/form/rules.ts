import { text } from '../../../api/readers'
import type { Value } from './Field'

/** For a field in which blanks don't count. */
export const isBlank = (value: Value): boolean => !text(value).trim()
