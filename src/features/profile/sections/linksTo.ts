import { flag } from '../../../api/readers'
import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import type { RecordProps } from '../form/RecordForm'
import type { StoredRecord } from '../StoredRecord'
import type { SectionRead } from './RecordSection'

/** The server lets the user change these records. Those of an earlier load may have changed since. */
export const canEdit = ({ body, isCurrent }: SectionRead) => isCurrent && flag(body?.is_editable)

/** The same for new ones, also when it refuses to list any: there may be none yet. */
export const canAdd = (read: SectionRead) => canEdit(read) || flag(read.refusal?.is_editable)

type OpenForm = (props: RecordProps) => void

/** What analytics hears when a form is opened for a new record, and for one that there is. */
interface Events {
  add: string
  edit: string
}

const add = (events: Events, openForm: OpenForm) => ({
  text: t('common.add'),
  onPress() {
    firebaseLogEvent(events.add)
    openForm({ update_type: 'add' })
  },
})

/** What leads from a section to the form of its records. */
export const linksTo = (events: Events, read: SectionRead, openForm: OpenForm) => ({
  action: canAdd(read) && add(events, openForm),
  onEdit:
    canEdit(read) &&
    ((data: StoredRecord) => {
      firebaseLogEvent(events.edit)
      openForm({ update_type: 'edit', data })
    }),
})

/** The same beside the title, where there is one record at most. Its form reads it by itself. */
export function linkToOnly(events: Events, read: SectionRead & { records: StoredRecord[] }, openForm: OpenForm) {
  if (read.records.length === 0) return canAdd(read) && add(events, openForm)
  const onPress = () => {
    firebaseLogEvent(events.edit)
    openForm({ update_type: 'edit' })
  }
  return canEdit(read) && { text: t('common.edit'), onPress }
}
