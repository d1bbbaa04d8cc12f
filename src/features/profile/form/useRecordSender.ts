import type { Id } from '../../../api/byValue'
import { isUnchanged } from '../../../api/isUnchanged'
import { oneMore } from '../../../api/oneMore'
import { as, atHand, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { useSender } from '../../../ui/useSender'
import { t } from '../../../texts/translator'
import { bodyFrom, valuesFrom } from '../fields/Field'
import type { SectionView } from '../sectionView'
import { hasNone, type StoredRecord, storedRecord } from '../StoredRecord'
import type { FormKind } from './FormKind'

/** Whether a record holds what was sent, as far as the server hands it out. It doesn't say which picture it has. */
export function holds({ fields }: FormKind, view: SectionView, record: StoredRecord, sent: object): boolean {
  const handedOut = fields.filter(({ name }) => name in record)
  return isUnchanged({ ...sent, ...bodyFrom(handedOut, valuesFrom(fields, record), view) }, sent)
}

/** Sends a record. A new one must not be added twice: nobody could delete the second. */
export function useRecordSender(kind: FormKind, view: SectionView, call: Call) {
  const { read, add, change } = kind.calls
  const addOnce = useSender<StoredRecord>()

  return async function send(body: object, id?: Id): Promise<Reply> {
    if (id !== undefined) return change(call, { ...body, id })
    // Without a record such a form doesn't open.
    if (!add) return { ok: false, message: t('common.please_retry') }

    const addition = oneMore({
      list: async () => {
        const reply = await read(call)
        return !reply.ok && hasNone(reply.body) ? atHand([]) : reply
      },
      isMeant: () => true,
      send: () => add(call, { ...kind.newRecord, ...body }).then(as(storedRecord)),
    })
    return addOnce(body, {
      ...addition,
      async find() {
        const found = await addition.find()
        // Somebody else may have added it, or the server writes otherwise what was sent: nobody can say.
        return found.ok && found.data && !holds(kind, view, found.data, body) ? { ok: false, message: '' } : found
      },
      change: (arrived) => change(call, { ...body, id: arrived.id }).then(as(storedRecord)),
    })
  }
}
