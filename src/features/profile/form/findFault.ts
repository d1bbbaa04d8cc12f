import { textFrom } from '../../../api/replyShapes'
import { t } from '../../../texts/translator'
import type { SectionView } from '../sectionView'
import { type Field, isListed, type StoredRecord, type Values } from './Field'
import type { Lookups } from './useLookups'

interface Filled {
  /** Those that show. */
  fields: Field[]
  values: Values
  /** What the form opened with. */
  record?: StoredRecord
  view: SectionView
  lookups: Lookups
  /** The names of extra fields that are still empty. */
  missingCustomFields: string[]
  separator?: string
}

/** What the user is told when a form can't be sent: the gaps first, then the first value that is wrong. */
export async function findFault(form: Filled): Promise<string | undefined> {
  const { fields, values, record, view, lookups, missingCustomFields, separator = ',' } = form

  const gaps: Field[] = []
  for (const field of fields) {
    const isRequired = field.required === 'shown' || (field.required === 'listed' && isListed(field, view))
    const value = values[field.name] ?? null
    const parent = (field.of && values[field.of]) || null
    if (isRequired && (field.isMissing ? await field.isMissing(value, parent, lookups) : !value)) gaps.push(field)
  }
  const own = gaps.find(({ missing }) => missing)?.missing
  if (own) return t(own)
  const names = [...gaps.map(({ title }) => t(title)), ...missingCustomFields]
  if (names.length > 0) return t('alert.profile.field_required_err', { fieldName: names.join(separator) })

  for (const field of fields) {
    const about = { stored: textFrom(record?.[field.name]), isListed: isListed(field, view) }
    const fault = field.fault?.(textFrom(values[field.name]), about)
    if (fault) return t(fault)
  }
}
