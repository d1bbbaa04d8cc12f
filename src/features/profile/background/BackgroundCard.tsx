/*
 * Turns a record into titled rows by walking the fields of its kind, and splits them at
 * shownFirst. Editing hands the same record to the form of that kind.
 */
import { text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { CollapsibleSection } from '../../../ui/CollapsibleSection'
import { DetailsCard } from '../../../ui/DetailsCard'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { Contents } from '../StoredRecord'
import type { BackgroundKind } from './BackgroundKind'

/** One record, the less important half of it folded away. */
export function BackgroundCard({ kind, record }: { kind: BackgroundKind; record: Contents }) {
  const rows = kind.fields.map(({ name, title }) => (
    <TitleValueRow key={name} title={t(title)} value={text(record[name])} />
  ))
  // With 11 fields and shownFirst 5, six rows are folded. With three fields and shownFirst 3 this
  // is empty, and no "More" is drawn.
  const folded = rows.slice(kind.shownFirst)
  return (
    <DetailsCard onEdit={() => kind.openForm('edit', record)}>
      {rows.slice(0, kind.shownFirst)}
      {folded.length > 0 ? <CollapsibleSection title={t('common.more')}>{folded}</CollapsibleSection> : null}
    </DetailsCard>
  )
}
