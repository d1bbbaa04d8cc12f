import { firebaseLogEvent } from '../../../platform/analytics'
import { t } from '../../../texts/translator'
import type { StoredRecord } from '../form/Field'
import type { RecordProps } from '../form/RecordForm'
import type { SectionRead } from './RecordSection'

/** The server lets the user change these records. Those of an earlier load may have changed since. */
export const canEdit = ({ body, failure }: SectionRead) => !failure && Number(body?.is_editable) === 1

/** The same for new ones, also when it refuses to list any: there may be none yet. */
export const canAdd = ({ body, refusal }: SectionRead) => Number((refusal ?? body)?.is_editable) === 1

/** What leads from a section to the form of its records, which analytics knows by a name. */
export function linksTo(name: string, read: SectionRead, openForm: (props: RecordProps) => void) {
  const edit = (data: StoredRecord) => {
    firebaseLogEvent(`click_edit_${name}_details`)
    openForm({ update_type: 'edit', data })
  }
  const add = () => {
    firebaseLogEvent(`click_add_${name}_details`)
    openForm({ update_type: 'add' })
  }
  return {
    onEdit: canEdit(read) && edit,
    action: canAdd(read) && { text: t('common.add'), onPress: add },
  }
}
