import { withoutQuery } from '../platform/withoutQuery'
import { namedFields } from './readers'

const ADDRESS = /^(https?:\/)?\//

/**
 * What somebody reads in a record. Each load may sign the addresses of files anew, order a list otherwise, and write the
 * same number as a text, or nothing as null. Only fields that a reader names count: any other may hold what is always new.
 */
function textOf(value: unknown): string {
  if (Array.isArray(value)) return JSON.stringify(value.map(textOf).sort())
  if (typeof value === 'object' && value) {
    const fields = namedFields(value).map((field) => [field, textOf(Reflect.get(value, field))])
    return JSON.stringify(fields.filter(([, text]) => text).sort())
  }
  const text = String(value ?? '')
  return ADDRESS.test(text) ? withoutQuery(text) : text
}

/** Whether two loads have brought the same for whoever reads it. */
export const isUnchanged = (now: unknown, before: unknown): boolean => textOf(now) === textOf(before)
