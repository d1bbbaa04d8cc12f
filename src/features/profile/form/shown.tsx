/*
 * Makes a field whose text is read from the record and drawn as a plain row. Having no `send`, it
 * doesn't count as input when `RecordForm` decides whether there is anything to save.
 */
import { textFrom } from '../../../api/replyShapes'
import { t } from '../../../texts/translator'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { Field, FieldRules, StoredRecord } from './Field'

interface Options extends FieldRules {
  read: (record: StoredRecord) => string
}

/** Something that the form only shows. */
export function shown(name: string, { read, ...rules }: Options) {
  const field: Field = {
    ...rules,
    name,
    begin: (record) => (record ? read(record) : ''),
    input: ({ title, value }) => <TitleValueRow title={title} value={textFrom(value) || t('common.na_label')} />,
  }
  return field
}
