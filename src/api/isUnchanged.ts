import { withoutQuery } from '../platform/withoutQuery'
import { namedFields } from './readers'

/** The addresses of files are signed anew at each load. */
const ADDRESS = /^(https?:\/)?\/\S+$/

/**
 * Whether two loads have brought the same for whoever reads it. Only fields that a reader names count: the server may
 * write into any other what is new each time.
 */
export function isUnchanged(now: unknown, before: unknown): boolean {
  if (typeof now === 'string' && typeof before === 'string' && ADDRESS.test(now))
    return withoutQuery(now) === withoutQuery(before)
  if (typeof now !== 'object' || typeof before !== 'object' || !now || !before) return now === before
  const fields = new Set([...namedFields(now), ...namedFields(before)])
  return [...fields].every((field) => isUnchanged(Reflect.get(now, field), Reflect.get(before, field)))
}
