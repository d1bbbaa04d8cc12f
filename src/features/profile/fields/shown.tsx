import { StyleSheet } from 'react-native'

import { text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { Heading } from '../../../ui/Heading'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { Contents } from '../StoredRecord'
import type { Field, FieldRules } from './Field'

interface Options extends FieldRules {
  /** Where it isn't a field of the record. */
  read?: (record: Contents) => string
}

/** Something that the form only shows. */
export function shown(name: string, { read = (record) => text(record[name]), ...rules }: Options): Field {
  return {
    ...rules,
    name,
    begin: (record) => (record ? read(record) : ''),
    input: ({ title, value }) => <TitleValueRow title={title} value={text(value) || t('common.na_label')} />,
  }
}

/** A line above the fields that belong together. */
export function heading(name: string, rules: FieldRules): Field {
  return {
    ...rules,
    unmarked: true,
    name,
    begin: () => '',
    input: ({ title }) => <Heading textStyle={styles.heading}>{title}</Heading>,
  }
}

const styles = StyleSheet.create({ heading: { marginTop: 12, fontSize: 18, fontWeight: '700' } })
