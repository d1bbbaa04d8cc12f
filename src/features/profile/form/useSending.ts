import { isSame } from '../../../api/byValue'
import { number, text } from '../../../api/readers'
import { as, atHand, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { useSender } from '../../../api/useSender'
import { t } from '../../../texts/translator'
import type { SectionView } from '../sectionView'
import { bodyFrom, type StoredRecord, storedRecord, valuesFrom } from './Field'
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

/** Sends a record. A new one must not be added twice: nobody could delete the second. */
export function useSending(kind: RecordKind, view: SectionView, call: Call) {
  const { read, add, change } = kind.calls
  const addOnce = useSender<StoredRecord>()

  return async function send(body: object, { record, records }: Pick<Opened, 'record' | 'records'>): Promise<Reply> {
    if (record) return change(call, { ...body, id: record.id })
    // Without a record such a form doesn't open.
    if (!add) return { ok: false, message: t('common.please_retry') }
    return addOnce(body, {
      send: () => add(call, body).then(as(storedRecord)),
      async find() {
        const reply = await read(call)
        if (!reply.ok) return hasNone(reply.body) ? atHand(undefined) : reply
        const isNew = ({ id }: StoredRecord) => !records?.some((known) => isSame(known.id, id))
        return atHand(reply.data.find((one) => isNew(one) && holds(kind, view, one, body, records !== undefined)))
      },
      correct: (arrived) => change(call, { ...body, id: arrived.id }).then(as(storedRecord)),
    })
  }
}
