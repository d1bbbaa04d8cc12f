import { oneMore } from '../../../api/oneMore'
import { number, text } from '../../../api/readers'
import { as, atHand, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { useSender } from '../../../ui/useSender'
import { t } from '../../../texts/translator'
import { bodyFrom, valuesFrom } from '../fields/Field'
import type { SectionView } from '../sectionView'
import { hasNone, type StoredRecord, storedRecord } from '../StoredRecord'
import type { FormKind } from './FormKind'
import type { Opened } from './openRecord'

/** The server may write the same value in another way: in small letters, without blanks, "10.50" as 10.5. */
function isEqual(held: unknown, sent: unknown): boolean {
  const [one, other] = [held, sent].map((value) => text(value).toLowerCase().replace(/[\s-]/g, ''))
  return one === other || (number(one) !== undefined && number(one) === number(other))
}

/**
 * Whether a record agrees with at least half of what was sent. The server, or somebody in the office, may have changed the
 * rest. It doesn't say which picture it holds.
 */
export function resembles({ fields }: FormKind, view: SectionView, record: StoredRecord, sent: object): boolean {
  const held = Object(bodyFrom(fields, valuesFrom(fields, record), view))
  const both = Object.entries(sent).filter(([name, value]) => text(value) && text(held[name]))
  return both.filter(([name, value]) => isEqual(held[name], value)).length >= both.length / 2
}

/** Sends a record. A new one must not be added twice: nobody could delete the second. */
export function useRecordSender(kind: FormKind, view: SectionView, call: Call) {
  const { read, add, change } = kind.calls
  const addOnce = useSender<StoredRecord>()

  return async function send(body: object, { record, none }: Pick<Opened, 'record' | 'none'>): Promise<Reply> {
    if (record) return change(call, { ...body, id: record.id })
    // Without a record such a form doesn't open.
    if (!add) return { ok: false, message: t('common.please_retry') }

    async function list(): Promise<Reply<StoredRecord[]>> {
      const reply = await read(call)
      // Refused for another reason, there may be some by now.
      return !reply.ok && hasNone(reply.body) && reply.message === none ? atHand([]) : reply
    }
    return addOnce(body, {
      ...oneMore({
        list,
        isMeant: (one) => kind.isSingle || resembles(kind, view, one, body),
        send: () => add(call, body).then(as(storedRecord)),
      }),
      change: (arrived) => change(call, { ...body, id: arrived.id }).then(as(storedRecord)),
    })
  }
}
