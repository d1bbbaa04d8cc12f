import { text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { type Circumstances, type Field, isListed, parentOf, type Value, type Values } from '../fields/Field'
import type { Lookups } from '../fields/useLookups'
import type { SectionView } from '../sectionView'
import type { StoredRecord } from '../StoredRecord'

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
  /** Stands between the names of missing fields. */
  separator: string
}

const isEmpty = (value: Value) => !value && value !== 0

/** What the user is told when a form can't be sent: the gaps first, then the first value that is wrong. */
export async function findFault(form: Filled): Promise<string | undefined> {
  const { fields, values, record, view, lookups, missingCustomFields, separator } = form

  const about = (field: Field): Circumstances => ({
    stored: text(field.begin(record)),
    isListed: isListed(field, view),
    parent: parentOf(field, values),
    isParentShown: fields.some(({ name }) => name === field.dependsOn),
    isNew: !record,
    lookups,
  })

  const gaps: Field[] = []
  for (const field of fields) {
    const { required = 'never', isMissing = isEmpty, isRefused } = field
    const value = values[field.name] ?? null
    const isRequired = {
      shown: true,
      listed: isListed(field, view),
      listedAlone: isListed(field, view) && !view.showsAll,
      never: false,
    }[required]
    if ((isRequired && (await isMissing(value, about(field)))) || isRefused?.(text(value), about(field))) {
      gaps.push(field)
    }
  }
  const own = gaps.find(({ missing }) => missing)?.missing
  if (own) return t(own)
  const names = [...gaps.map(({ title }) => t(title)), ...missingCustomFields]
  if (names.length > 0) return t('alert.profile.field_required_err', { fieldName: names.join(separator) })

  for (const field of fields) {
    const fault = field.fault?.(text(values[field.name]), about(field))
    if (fault) return t(fault)
  }
}
