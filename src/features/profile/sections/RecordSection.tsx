import { StyleSheet } from 'react-native'

import { text } from '../../../api/readers'
import type { useLoad } from '../../../api/useLoad'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open } from '../../../platform/navigation'
import { useAppSelector } from '../../../reducers/store'
import { t, type TextKey } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { customFields as readCustomFields } from '../../../ui/customFields'
import { CustomFieldRows, CustomFieldsCard } from '../../../ui/CustomFieldsCard'
import { DetailsCard } from '../../../ui/DetailsCard'
import { LoadFailure } from '../../../ui/LoadFailure'
import { Spinner } from '../../../ui/Spinner'
import { storedAttachments } from '../../../ui/StoredAttachment'
import { StoredAttachments } from '../../../ui/StoredAttachments'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { FormKind } from '../form/FormKind'
import { type SectionName, type SectionView, sectionView, shows } from '../sectionView'
import { hasNone, type StoredRecord } from '../StoredRecord'

/** A section's records as a screen has read them. */
export type SectionRead = ReturnType<typeof useLoad<StoredRecord[]>>

/** One line of a record. */
export interface Row {
  title: TextKey
  /** The fields in the company's settings that bring it; left out: always. */
  keys?: readonly string[]
  /** A field of the record, or what stands in its place. */
  value: string | ((record: StoredRecord) => unknown)
  /** Says it otherwise than the server. */
  write?: (value: unknown) => string | null | undefined
  when?: (value: unknown, record: StoredRecord, view: SectionView) => boolean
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
  /** The extra fields are part of every record. */
  hasCustomFields?: boolean
  /** They have a card of their own, and an editor under this title. */
  editorTitle?: TextKey
}

/** None where the user can't do it. */
export type SectionLink = false | { text: string; onPress: () => void }

interface Props {
  kind: SectionKind
  read: SectionRead
  /** Stands beside the title while the section is open. */
  action?: SectionLink
  onEdit?: false | ((record: StoredRecord) => void)
  /** Reads the records anew. */
  readAgain?: FormKind['calls']['read']
}

/** One kind of record in a screen of the profile, as far as the company shows it. */
export function RecordSection({ kind, read, action, onEdit, readAgain }: Props) {
  const settings = useAppSelector((state) => state.profileSettingsReducer.visibilityInfo)
  const view = sectionView(settings, kind.section)
  if (!view.isVisible) return null

  const { data: records = [], body, refusal, isCurrent, reload } = read
  const failure = records.length === 0 && hasNone(refusal) ? undefined : read.failure
  const customFields = readCustomFields(body?.custom_fields)
  const rows = kind.rows.filter(({ keys }) => shows(view, keys))
  const { needsField, hasCustomFields, editorTitle } = kind
  const hasForm = !needsField || view.showsAll || view.listed.some((key) => needsField.test(key))
  const link = hasForm && action ? action : undefined
  const edit = hasForm && onEdit ? onEdit : undefined
  /** Tells the records apart by what they show first. */
  const nameOf = (record: StoredRecord) => rows.map((row) => write(row, valueOf(row, record))).find(Boolean)

  return (
    <CollapsibleSection
      title={t(kind.title)}
      onOpen={() => firebaseLogEvent(kind.event)}
      onEdit={link?.onPress}
      editText={link?.text}
    >
      {failure ? <LoadFailure message={failure} onRetry={reload} /> : null}
      {records.map((record, index) => (
        <DetailsCard key={index} onEdit={edit && (() => edit(record))} editLabel={nameOf(record)}>
          {rows.map((row) => (
            <RecordRow key={row.title} row={row} record={record} view={view} />
          ))}
          {hasCustomFields ? <CustomFieldRows customFields={customFields} /> : null}
        </DetailsCard>
      ))}
      {failure || records.length > 0 ? null : isCurrent || refusal ? (
        <DetailsCard>
          <TitleValueRow value={refusal?.words ?? t(kind.none)} />
        </DetailsCard>
      ) : (
        <Spinner style={styles.waiting} />
      )}
      {editorTitle ? (
        <CustomFieldsCard
          customFields={customFields}
          onEdit={
            isCurrent &&
            (() =>
              open('CustomFieldContainer', {
                custom_fields: customFields,
                headerText: t(editorTitle),
                read: readAgain,
              }))
          }
        />
      ) : null}
    </CollapsibleSection>
  )
}

const valueOf = ({ value }: Row, record: StoredRecord): unknown =>
  typeof value === 'string' ? record[value] : value(record)

function write(row: Row, value: unknown): string {
  const written = row.write ? row.write(value) : value
  return written == null ? t('common.na_label') : text(written)
}

function RecordRow({ row, record, view }: { row: Row; record: StoredRecord; view: SectionView }) {
  const value = valueOf(row, record)
  if (row.when && !row.when(value, record, view)) return null
  const title = t(row.title)
  const pictures = row.isPicture ? storedAttachments([{ file: value, file_name: title }]) : []
  return pictures.length > 0 ? (
    <TitleValueRow title={title}>
      <StoredAttachments attachments={pictures} />
    </TitleValueRow>
  ) : (
    <TitleValueRow title={title} value={write(row, value)} />
  )
}

const styles = StyleSheet.create({ waiting: { padding: 24 } })
