import { atHand, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { type CustomField, customFields } from '../../../ui/customFields'
import { hasNone, type StoredRecord } from '../StoredRecord'
import type { FormKind } from './FormKind'

/** What a form works on. */
export interface Opened {
  /** The record that it changes. Without one it adds one, if the kind has a call for that. */
  record?: StoredRecord
  customFields: CustomField[]
  /** With these words the server has refused to list any, where it does so because there are none. */
  none?: string
}

/** Finds what a form works on that was opened without a record: the only one that the user has, or a new one. */
export async function openRecord(kind: FormKind, call: Call, isEdit: boolean): Promise<Reply<Opened>> {
  const { calls, isSingle, hasCustomFields } = kind
  const reply = await calls.read(call)
  if (reply.ok) {
    const record = isSingle ? reply.data[0] : undefined
    return atHand({ record, customFields: record && hasCustomFields ? customFields(reply.body.custom_fields) : [] })
  }
  if (!reply.body) return reply
  // One more can be added beside records that the server doesn't list. The only one must be known, or a save loses it.
  // A refusal may say that there is none yet, but not of one that the user has seen, or that exists from the beginning.
  const isNone = hasNone(reply.body)
  const isFirst = isNone && !isEdit && calls.add
  if (isSingle && !isFirst) return reply
  return atHand({ customFields: [], none: isNone ? reply.message : undefined })
}
