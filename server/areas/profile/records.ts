import type { Company } from '../../company'
import type { Employer } from '../../employers'
import type { Person } from '../../people'
import { type Call, ok, refuse, type Reply, text } from '../../routes'
import { fileOf, keepUploads, readUploads, type Upload } from '../../uploads'
import { nameOf, readField } from './fields'
import type { RecordKind, Values } from './kinds'
import { isEditable, isShown } from './settings'

export interface ProfileRecord {
  id: number
  kind: RecordKind
  person: Person
  values: Values
}

export interface Profile {
  records: ProfileRecord[]
}

export function addRecord(profile: Profile, record: Omit<ProfileRecord, 'id'>) {
  profile.records.push({ id: profile.records.length + 1, ...record })
}

export const recordsOf = ({ profile }: Company, person: Person, kind: RecordKind): ProfileRecord[] =>
  profile.records.filter((record) => record.person === person && record.kind === kind)

const valuesOf = ({ kind, person, values }: ProfileRecord): Values => ({
  ...values,
  ...Object.fromEntries(Object.entries(kind.shared ?? {}).map(([key, own]) => [key, text(person[own]) || null])),
})

export function recordOf(record: ProfileRecord): object {
  const { kind, id } = record
  const values = valuesOf(record)
  const shown = Object.entries(kind.fields).map(([key, { show }]) => show(values[key] ?? null, key))
  return Object.assign({ id }, ...shown, kind.pictureName && { attachment: values.attachment ?? null })
}

function readValues(kind: RecordKind, employer: Employer, body: Call['body'], known: Values): Values {
  const values = { ...known }
  for (const [key, field] of Object.entries(kind.fields)) {
    if (key in body) {
      const value = readField(field, body[key])
      if (value === undefined) throw refuse(`"${text(body[key])}" can't be taken for the ${nameOf(key)}.`)
      values[key] = value
    }
    const isRequired = field.required === true || (field.required && isShown(employer, kind.section, field.required))
    if (isRequired && (values[key] ?? null) === null) throw refuse(`Please fill in the ${nameOf(key)}.`)
  }
  kind.settle?.(values)
  return values
}

function readPicture({ pictureName }: RecordKind, body: Call['body']): Upload[] {
  if (!pictureName || !text(body.attachment)) return []
  return readUploads([{ name: body[pictureName], content: body.attachment }])
}

/** What wasn't sent stays as it is. */
function save(call: Call, kind: RecordKind, known?: ProfileRecord): Reply {
  const { company, person, body } = call
  if (!isEditable(person.employer, kind.section)) {
    throw refuse('Your company does not let you change this. Please ask Human Resources.')
  }
  const values = readValues(kind, person.employer, body, known ? valuesOf(known) : {})
  const [picture] = readPicture(kind, body)
  if (kind.pictureName && 'attachment' in body) values.attachment = picture ? fileOf(picture).file : null

  if (picture) keepUploads(company, [picture])
  const { onlyOne } = kind
  if (onlyOne && values[onlyOne]) for (const other of recordsOf(company, person, kind)) other.values[onlyOne] = 0
  for (const [key, own] of Object.entries(kind.shared ?? {})) Object.assign(person, { [own]: values[key] ?? undefined })
  if (known) known.values = values
  else addRecord(company.profile, { kind, person, values })
  return ok('Your details have been saved.')
}

export const add = (call: Call, kind: RecordKind): Reply => save(call, kind)

export function change(call: Call, kind: RecordKind): Reply {
  const known = recordsOf(call.company, call.person, kind).find(({ id }) => id === Number(call.params.id))
  if (!known) throw refuse('This record does not exist.', 404)
  return save(call, kind, known)
}
