/*
 * Lists and saves profile records of whatever kind, guided by its `RecordKind`. All records of a
 * company stand in one list and are picked out by person and kind. A save starts from the known
 * values, lays the sent ones over them, lets the kind settle them, and writes to the record and
 * the person only once these checks have passed.
 */
import type { Person } from '../../people'
import { type Call, ok, refuse, type Reply, text } from '../../routes'
import { keepUploads, readUploads } from '../../uploads'
import { type CustomValues, keepCustomFields, readCustomFields } from './customFields'
import { nameOf, readField } from './fields'
import type { RecordKind, Values } from './RecordKind'
import { isShown, mustBeEditable } from './settings'

interface ProfileRecord {
  id: number
  kind: RecordKind
  person: Person
  values: Values
}

export interface Profile {
  records: ProfileRecord[]
  customValues: CustomValues
}

export const SAVED = 'Your details have been saved.'

/**
 * The id follows from the length of the list, so ids stay distinct as long as no record is taken
 * out.
 */
export function addRecord({ records }: Profile, record: Omit<ProfileRecord, 'id'>) {
  records.push({ id: records.length + 1, ...record })
}

/**
 * Kinds are compared as objects, so callers must pass the very constant with which a record was
 * added, not a copy.
 */
const recordsOf = ({ company, person }: Call, kind: RecordKind): ProfileRecord[] =>
  company.profile.records.filter((record) => record.person === person && record.kind === kind)

/**
 * For shared fields the person has the last word: what stands there replaces the record's own
 * value, and an empty text becomes null.
 */
const valuesOf = ({ kind, person, values }: ProfileRecord): Values => ({
  ...values,
  ...Object.fromEntries(Object.entries(kind.shared ?? {}).map(([key, own]) => [key, text(person[own]) || null])),
})

export const listRecords = (call: Call, kind: RecordKind): object[] =>
  recordsOf(call, kind).map((record) => {
    const values = valuesOf(record)
    const shown = Object.entries(kind.fields).map(([key, { show }]) => show(values[key] ?? null, key))
    const picture = kind.pictureName && { attachment: values.attachment ?? null }
    return Object.assign({ id: record.id }, ...shown, picture, kind.derive?.(values, record.person))
  })

/** What wasn't sent stays as it is. */
function readValues(kind: RecordKind, { body, person }: Call, known: Values): Values {
  // A copy, so that a refusal halfway leaves the stored record as it was.
  const values = { ...known }
  for (const [key, field] of Object.entries(kind.fields)) {
    if (key in body) {
      const value = readField(field, body[key])
      // Undefined means the value can't be taken. Null is an emptied field, which passes here and
      // fails below only if it is required.
      if (value === undefined) throw refuse(`"${String(body[key])}" can't be taken for the ${nameOf(key)}.`)
      values[key] = value
    }
    const isRequired =
      field.required === true || (field.required && isShown(person.employer, kind.section, field.required))
    if (isRequired && (values[key] ?? null) === null) throw refuse(`Please fill in the ${nameOf(key)}.`)
  }
  return values
}

/** Adds a record, or changes the one that the path names. */
export function saveRecord(call: Call, kind: RecordKind): Reply {
  const { company, person, params, body } = call
  mustBeEditable(person, kind.section)
  const records = recordsOf(call, kind)
  const known = records.find(({ id }) => id === Number(params.id))
  // Without an id in the path, `Number(undefined)` is NaN and matches no record, which leads on to
  // adding one.
  if (params.id && !known) return refuse('This record does not exist.', 404)
  if (!params.id && kind.isSingle && records.length > 0)
    return refuse('You have this record already. Please change it.')

  const values = readValues(kind, call, known ? valuesOf(known) : {})
  kind.settle?.(values, call)
  const customFields = readCustomFields(call)
  // A request without `attachment` keeps the old file; an empty one removes it.
  if (kind.pictureName && 'attachment' in body) {
    const files = body.attachment ? [{ name: body[kind.pictureName], content: body.attachment }] : []
    values.attachment = keepUploads(company, readUploads(files))[0]?.file ?? null
  }

  keepCustomFields(call, customFields)
  // This also clears the record being changed, which does no harm as long as its new values are
  // put in afterwards.
  if (kind.primary && values[kind.primary]) for (const other of records) other.values[kind.primary] = 0
  for (const [key, own] of Object.entries(kind.shared ?? {})) {
    Object.assign(person, { [own]: values[key] ?? undefined })
  }
  if (known) known.values = values
  else addRecord(company.profile, { kind, person, values })
  person.savedSections.add(kind.section)
  return ok(SAVED)
}
