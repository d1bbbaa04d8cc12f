import { ActivityIndicator, StyleSheet } from 'react-native'

import { listFrom, textFrom } from '../../../api/replyShapes'
import type { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { useAppSelector } from '../../../reducers/store'
import { t, type TextKey } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { colors } from '../../../ui/colors'
import type { CustomField } from '../../../ui/customFields'
import { CustomFieldRows, CustomFieldsCard } from '../../../ui/CustomFieldsCard'
import { DetailsCard } from '../../../ui/DetailsCard'
import { LoadFailure } from '../../../ui/LoadFailure'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { StoredRecord } from '../form/Field'
import { type SectionName, sectionView, shows } from '../sectionView'

/** A section's records as a screen has read them. */
export type SectionRead = ReturnType<typeof useLoad>

/** The server lets the user change these records. Those of an earlier load may have changed since. */
export const canEdit = ({ body, failure }: SectionRead) => !failure && Number(body?.is_editable) === 1

/** The same for new ones, also when it refuses to list any: there may be none yet. */
export const canAdd = ({ body, refusal }: SectionRead) => Number((refusal ?? body)?.is_editable) === 1

/** One line of a record. */
export interface Row {
  title: TextKey
  /** The fields in the company's settings that bring it; left out: always. */
  keys?: readonly string[]
  /** A field of the record, or what is said in its place. */
  value: string | ((record: StoredRecord) => unknown)
  when?: (record: StoredRecord) => boolean
}

/** What a section is called and shows of its records. */
export interface SectionKind {
  name: SectionName
  title: TextKey
  /** Analytics hears that it was opened. */
  event: string
  rows: Row[]
  /** Stands there when there is no record. */
  none: TextKey
}

interface Props {
  kind: SectionKind
  read: SectionRead
  records: StoredRecord[]
  /** Stands beside the title while the section is open. */
  action?: false | { text: string; onPress: () => void }
  onEdit?: false | ((record: StoredRecord) => void)
  /** Heads the editor of the extra fields, which then have a card of their own; else they are part of every record. */
  editorTitle?: TextKey
}

/** One kind of record in a screen of the profile, as far as the company shows it. */
export function RecordSection({ kind, read, records, action, onEdit, editorTitle }: Props) {
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const view = sectionView(settings, kind.name)
  if (!view.isVisible) return null

  const { data, body, failure, reload } = read
  const customFields = listFrom<CustomField>(body?.custom_fields)
  const rows = kind.rows.filter(({ keys }) => shows(view, keys))
  return (
    <CollapsibleSection
      title={t(kind.title)}
      onOpen={() => firebaseLogEvent(kind.event)}
      onEdit={action ? action.onPress : undefined}
      editText={action ? action.text : undefined}
    >
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {data === undefined && !failure ? (
        <ActivityIndicator
          aria-label={t('accessibility.loading')}
          color={colors.velmoraOrange}
          style={styles.waiting}
        />
      ) : null}
      {records.map((record, index) => (
        <DetailsCard key={index} onEdit={onEdit ? () => onEdit(record) : undefined}>
          {rows.map((row) => (
            <RecordRow key={row.title} row={row} record={record} />
          ))}
          {editorTitle ? null : <CustomFieldRows customFields={customFields} />}
        </DetailsCard>
      ))}
      {data !== undefined && !failure && records.length === 0 ? (
        <DetailsCard>
          <TitleValueRow value={t(kind.none)} />
        </DetailsCard>
      ) : null}
      {editorTitle ? (
        <CustomFieldsCard
          customFields={customFields}
          onEdit={() => open('CustomFieldContainer', { custom_fields: customFields, headerText: t(editorTitle) })}
        />
      ) : null}
    </CollapsibleSection>
  )
}

function RecordRow({ row, record }: { row: Row; record: StoredRecord }) {
  if (row.when && !row.when(record)) return null
  const value = typeof row.value === 'string' ? record[row.value] : row.value(record)
  return <TitleValueRow title={t(row.title)} value={value == null ? t('common.na_label') : textFrom(value)} />
}

const styles = StyleSheet.create({ waiting: { padding: 24 } })
