import { useRef } from 'react'

import { isSame } from '../../../api/byValue'
import { number, text } from '../../../api/readers'
import type { Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { t } from '../../../texts/translator'
import type { SectionView } from '../sectionView'
import { bodyFrom, type StoredRecord, valuesFrom } from './Field'
import { hasNone, type Opened, type RecordKind } from './RecordKind'

/** The server may write the same value in another way: in small letters, without blanks, "10.50" as 10.5. */
function isEqual(held: unknown, sent: unknown): boolean {
  const [one, other] = [held, sent].map((value) => text(value).toLowerCase().replace(/[\s-]/g, ''))
  return one === other || (number(one) !== undefined && number(one) === number(other))
}

/**
 * Whether a record holds most of what was sent. The server, or somebody in the office, may have changed the rest. One that
 * may be an older one has to hold all.
 */
function holds(kind: RecordKind, view: SectionView, record: StoredRecord, sent: object, isNew: boolean): boolean {
  const held = Object(bodyFrom(kind.fields, valuesFrom(kind.fields, record), view))
  const filled = Object.entries(sent).filter(([, value]) => text(value))
  const same = filled.filter(([name, value]) => isEqual(held[name], value))
  return kind.isSingle || same.length > (isNew ? filled.length / 2 : filled.length - 1)
}

/**
 * Sends a record. A new one that got no reply may have arrived all the same, and couldn't be deleted if it were added
 * twice: before it is sent again the records are read, and one that has come since is changed instead.
 */
export function useSending(kind: RecordKind, view: SectionView, call: Call) {
  const { calls } = kind
  /** New records that got no reply. */
  const lost = useRef<object[]>([])
  const arrived = useRef<StoredRecord>(undefined)

  return async function send(body: object, { record, records }: Pick<Opened, 'record' | 'records'>): Promise<Reply> {
    if (!record && lost.current.length > 0 && !arrived.current) {
      const reply = await calls.read(call)
      if (!reply.ok && !hasNone(reply.body)) return reply
      const listed = reply.ok ? reply.data : []
      arrived.current = listed.find(
        (one) =>
          !records?.some(({ id }) => isSame(id, one.id)) &&
          lost.current.some((sent) => holds(kind, view, one, sent, records !== undefined)),
      )
    }
    const known = record ?? arrived.current
    if (known) return calls.change(call, { ...body, id: known.id })
    // Without a record such a form doesn't open.
    if (!calls.add) return { ok: false, message: t('common.please_retry') }
    const reply = await calls.add(call, body)
    if (!reply.body) lost.current.push(body)
    return reply
  }
}
