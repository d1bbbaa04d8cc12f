import type { Person } from '../../people'
import type { Call } from '../../routes'
import type { Field, Value } from './fields'
import type { SectionName } from './settings'

export type Values = Record<string, Value>

/** One kind of record that people have in their profile. */
export interface RecordKind {
  /** Below "v1/users/". */
  path: string
  /** The section of the profile in which the records stand. */
  section: SectionName
  /** By the keys of requests. */
  fields: Record<string, Field>
  /** Why the server refuses to list those of somebody who has none. Without it the list is empty. */
  none?: string
  /** Nobody has more than one. */
  isSingle?: true
  /** Fields that are known outside the profile too: where a person keeps them. */
  shared?: Record<string, keyof Person>
  /** A picture comes as `attachment`, and its name under this key. */
  pictureName?: string
  /** This can be set in one of a person's records only. */
  primary?: string
  /** Refuses values that don't go together, or changes them so that they do. */
  settle?: (values: Values, call: Call) => void
  /** What replies show beside the fields. */
  derive?: (values: Values, person: Person) => object
}
