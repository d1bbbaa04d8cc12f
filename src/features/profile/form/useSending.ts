import { useRef } from 'react'

import { isSame } from '../../../api/byValue'
import { textFrom } from '../../../api/replyShapes'
import type { Reply, useCall } from '../../../api/useCall'
import { bodyOf, type StoredRecord, valuesFrom } from './Field'
import { readRecords, type RecordKind } from './RecordKind'

type Call = ReturnType<typeof useCall>['call']

interface Opened {
  record?: StoredRecord
  records?: StoredRecord[]
}

/** Whether a record holds what was sent, as far as both can be compared. */
function holds({ fields }: RecordKind, record: StoredRecord, sent: object): boolean {
  const held = Object.entries(bodyOf(fields, valuesFrom(fields, record)))
  return held.every(([name, value]) => textFrom(value).trim() === textFrom(Object(sent)[name]).trim())
}

/**
 * Sends a record. A new one that got no reply may have arrived all the same, and couldn't be deleted if it were added
 * twice: before it is sent again the records are read, and one that has come since is changed instead.
 */
export function useSending(kind: RecordKind, call: Call) {
  const { calls } = kind
  /** New records that got no reply. */
  const lost = useRef<object[]>([])
  const arrived = useRef<StoredRecord>(undefined)

  /** `records` are those that the user had when the form opened, `record` the one that it changes, if any. */
  return async function send(body: object, { record, records = [] }: Opened = {}): Promise<Reply> {
    if (!record && lost.current.length > 0 && !arrived.current) {
      const reply = await readRecords(kind, call)
      if (!reply.ok) return reply
      arrived.current = reply.data.find(
        (one) => !records.some(({ id }) => isSame(id, one.id)) && lost.current.some((sent) => holds(kind, one, sent)),
      )
    }
    const known = record ?? arrived.current
    if (known || !calls.add) return calls.change(call, { ...body, id: known?.id ?? '' })
    const reply = await calls.add(call, body)
    if (!reply.body) lost.current.push(body)
    return reply
  }
}
