import type { ApiResponse } from '../../api/apiResponse'
import type { Id } from '../../api/byValue'
import { id, oneOrMore, type Read, record } from '../../api/readers'

/** What a section shows and a form is filled from. Their descriptions say how each field is read. */
export type Contents = Readonly<Record<string, unknown>>

/** A record of the profile, as the server has it. */
export interface StoredRecord extends Contents {
  id: Id
}
export const storedRecord: Read<StoredRecord> = record({ id })

/** Every record of a reply, which holds a list of them or the only one. One without an identifier isn't kept yet. */
export const storedRecords: Read<StoredRecord[]> = (value) => oneOrMore(storedRecord)(value).filter(({ id }) => id)

/** The server may refuse to list records where there are none. It says then whether the user can add some. */
export const hasNone = (refusal?: ApiResponse): boolean => refusal?.is_editable != null
