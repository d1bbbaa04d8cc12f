import { text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { Contents } from '../StoredRecord'
import type { Field, FieldRules } from './Field'

interface Options extends FieldRules {
  /** Where it isn't a field of the record. */
  read?: (record: Contents) => string
}

/** Something that the form only shows. */
export function readOnly(name: string, { read = (record) => text(record[name]), ...rules }: Options): Field {
  return {
    ...rules,
    name,
    begin: (record) => (record ? read(record) : ''),
    input: ({ title, value }) => <TitleValueRow title={title} value={text(value) || t('common.na_label')} />,
  }
}
