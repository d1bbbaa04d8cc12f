import type { Id } from '../../../api/byValue'
import { isUnchanged } from '../../../api/isUnchanged'
import { oneMore } from '../../../api/oneMore'
import { as, type Reply } from '../../../api/reply'
import type { Call } from '../../../api/useCall'
import { t } from '../../../texts/translator'
import { useSender } from '../../../ui/useSender'
import { bodyFrom, valuesFrom } from '../fields/Field'
import type { SectionView } from '../sectionView'
import { type StoredRecord, storedRecord } from '../StoredRecord'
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

    return addOnce(body, {
      ...oneMore({
        list: () => read(call),
        isMeant: (one) => holds(kind, view, one, body),
        send: () => add(call, { ...kind.newRecord, ...body }).then(as(storedRecord)),
      }),
      change: (arrived) => change(call, { ...body, id: arrived.id }).then(as(storedRecord)),
    })
  }
}
