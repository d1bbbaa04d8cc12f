import { ActivityIndicator, StyleSheet } from 'react-native'

import { textFrom } from '../../../api/replyShapes'
import type { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { useAppSelector } from '../../../reducers/store'
import { t, type TextKey } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { colors } from '../../../ui/colors'
import { customFieldsFrom } from '../../../ui/customFields'
import { CustomFieldRows, CustomFieldsCard } from '../../../ui/CustomFieldsCard'
import { DetailsCard } from '../../../ui/DetailsCard'
import { LoadFailure } from '../../../ui/LoadFailure'
import { StoredAttachments } from '../../../ui/StoredAttachments'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { StoredRecord } from '../form/Field'
import { type SectionName, type SectionView, sectionView, shows } from '../sectionView'

/** A section's records as a screen has read them. */
export type SectionRead = ReturnType<typeof useLoad>

/** One line of a record. */
export interface Row {
  title: TextKey
  /** The fields in the company's settings that bring it; left out: always. */
  keys?: readonly string[]
  /** A field of the record, or what is said in its place. */
  value: string | ((record: StoredRecord) => unknown)
  when?: (record: StoredRecord, view: SectionView) => boolean
  /** The value is the address of one. */
  isPicture?: boolean
}

/** What a section is called and shows of its records. */
export interface SectionKind {
  section: SectionName
  title: TextKey
  /** Analytics hears that it was opened. */
  event: string
  rows: Row[]
  /** Its records can be changed only where the company shows such a field of them. */
  needsField?: RegExp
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
  /** The extra fields are part of every record. */
  hasCustomFields?: boolean
  /** They have a card of their own, and an editor under this title. */
  editorTitle?: TextKey
}

/** One kind of record in a screen of the profile, as far as the company shows it. */
export function RecordSection(props: Props) {
  const { kind, read, records, action, onEdit, hasCustomFields, editorTitle } = props
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const view = sectionView(settings, kind.section)
  if (!view.isVisible) return null

  const { body, failure, isCurrent, reload } = read
  const customFields = customFieldsFrom(body?.custom_fields)
  const rows = kind.rows.filter(({ keys }) => shows(view, keys))
  const { needsField } = kind
  const hasForm = !needsField || view.showsAll || view.listed.some((key) => needsField.test(key))
  const link = hasForm && action ? action : undefined
  const edit = hasForm && onEdit ? onEdit : undefined
  /** Tells the records apart by what they show first. */
  const nameOf = (record: StoredRecord) => rows.map((row) => valueOf(row, record)).find(Boolean)

  return (
    <CollapsibleSection
      title={t(kind.title)}
      onOpen={() => firebaseLogEvent(kind.event)}
      onEdit={link?.onPress}
      editText={link?.text}
    >
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {body === undefined && !failure ? (
        <ActivityIndicator
          aria-label={t('accessibility.loading')}
          color={colors.velmoraOrange}
          style={styles.waiting}
        />
      ) : null}
      {records.map((record, index) => (
        <DetailsCard key={index} onEdit={edit && (() => edit(record))} editLabel={nameOf(record)}>
          {rows.map((row) => (
            <RecordRow key={row.title} row={row} record={record} view={view} />
          ))}
          {hasCustomFields ? <CustomFieldRows customFields={customFields} /> : null}
        </DetailsCard>
      ))}
      {body !== undefined && !failure && records.length === 0 ? (
        <DetailsCard>
          <TitleValueRow value={t(kind.none)} />
        </DetailsCard>
      ) : null}
      {editorTitle ? (
        <CustomFieldsCard
          customFields={customFields}
          onEdit={
            isCurrent &&
            (() => open('CustomFieldContainer', { custom_fields: customFields, headerText: t(editorTitle) }))
          }
        />
      ) : null}
    </CollapsibleSection>
  )
}

function valueOf({ value }: Row, record: StoredRecord): string {
  const shown = typeof value === 'string' ? record[value] : value(record)
  return shown == null ? t('common.na_label') : textFrom(shown)
}

function RecordRow({ row, record, view }: { row: Row; record: StoredRecord; view: SectionView }) {
  if (row.when && !row.when(record, view)) return null
  const text = valueOf(row, record)
  return row.isPicture && text !== t('common.na_label') ? (
    <TitleValueRow title={t(row.title)}>
      <StoredAttachments attachments={[{ file: text, file_name: t(row.title) }]} />
    </TitleValueRow>
  ) : (
    <TitleValueRow title={t(row.title)} value={text} />
  )
}

const styles = StyleSheet.create({ waiting: { padding: 24 } })
