import { isSame } from '../../../api/byValue'
import { atHand, isUnanswered, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { type CustomField, customFields } from '../../../ui/customFields'
import { type Values, valuesFrom } from '../fields/Field'
import { hasNone, type StoredRecord } from '../StoredRecord'
import type { FormKind } from './FormKind'

/** What a form works on. */
export interface Opened {
  /** The record that it changes. Without one it adds one, if the kind has a call for that. */
  record?: StoredRecord
  /** What its fields hold until the user changes them. Made once, or each letter would have all fields drawn anew. */
  values: Values
  customFields: CustomField[]
  /** Why the server doesn't say whether there is a record already. */
  refusal?: string
}

export const openedWith = ({ fields }: FormKind, record?: StoredRecord, customFields: CustomField[] = []): Opened => ({
  record,
  values: valuesFrom(fields, record),
  customFields,
})

/** Asks the server for what a form works on: the record that it was given, the only one there is, or else a new one. */
export async function openRecord(
  kind: FormKind,
  call: Call,
  isEdit: boolean,
  given?: StoredRecord,
): Promise<Reply<Opened>> {
  const { calls, isSingle, hasCustomFields } = kind
  if (!isSingle && !given) return atHand(openedWith(kind))
  const reply = await calls.read(call)
  if (reply.ok) {
    const record = reply.data.find(({ id }) => isSingle || isSame(id, given?.id))
    const extra = record && hasCustomFields ? customFields(reply.body.custom_fields) : []
    return atHand(openedWith(kind, record, extra))
  }
  if (isUnanswered(reply) || isEdit || !calls.add) return reply
  // The server may refuse because there is none yet, which must not keep the user from adding one.
  return atHand({ ...openedWith(kind), refusal: hasNone(reply.body) ? undefined : reply.message })
}
