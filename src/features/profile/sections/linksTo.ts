import { flag } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import type { FormKind } from '../form/FormKind'
import type { StoredRecord } from '../StoredRecord'
import type { SectionRead } from './RecordSection'

/** The server lets the user change these records. Those of an earlier load may have changed since. */
const canEdit = ({ body, isCurrent }: SectionRead) => isCurrent && flag(body?.is_editable)

/** The same for new ones, also when it refuses to list any: there may be none yet. */
const canAdd = ({ calls }: FormKind, read: SectionRead) =>
  calls.add !== undefined && (canEdit(read) || flag(read.refusal?.is_editable))

function add({ events, open }: FormKind) {
  if (events.add) firebaseLogEvent(events.add)
  open({ update_type: 'add' })
}

function edit({ events, open }: FormKind, data?: StoredRecord) {
  firebaseLogEvent(events.edit)
  open({ update_type: 'edit', data })
}

/** What leads from a section to the form of its records: beside the title to a new one, and from each to its own. */
export const linksTo = (form: FormKind, read: SectionRead) => ({
  action: canAdd(form, read) && { text: t('common.add'), onPress: () => add(form) },
  onEdit: canEdit(read) && ((record: StoredRecord) => edit(form, record)),
  readAgain: form.calls.read,
})

/** The same beside the title, where there is one record at most. Its form reads it by itself. */
export const linkToOnly = (form: FormKind, read: SectionRead) =>
  form.calls.add && !read.data?.length
    ? linksTo(form, read).action
    : canEdit(read) && { text: t('common.edit'), onPress: () => edit(form) }
