/*
 * Handles the extra questions a company asks in each section of the profile: it lists them with
 * the caller's answers, reads new answers and stores them. Saving takes two steps.
 * readCustomFields checks the whole request and throws at the first bad entry, and
 * keepCustomFields then stores what it returned, so a refused request leaves nothing half saved.
 * Answers lie in the company's profile, by person and then by field.
 */
import dayjs from 'dayjs'

import type { Company } from '../../company'
import type { Person } from '../../people'
import { type Call, refuse, text } from '../../routes'
import { fileNameOf, fileOf, fileRecord, keepUploads, readUploads, type Upload } from '../../uploads'
import { type SectionName, SECTIONS } from './settings'

/**
 * The numbers by which replies name the types.
 */
const TYPES = { text: 1, choice: 2, date: 3 }

interface CustomField {
  id: number
  section: SectionName
  name: string
  type: keyof typeof TYPES
  /** Of a choice. */
  options?: string[]
  isRequired?: true
  file?: 'optional' | 'required'
}

/** What a company asks beyond the fields that everybody knows, section by section. */
const ASKED: Partial<Record<SectionName, Omit<CustomField, 'id' | 'section'>[]>> = {
  personal_info: [
    { name: 'T-Shirt Size', type: 'choice', options: ['S', 'M', 'L', 'XL'], isRequired: true },
    { name: 'Last Medical Check-Up', type: 'date', file: 'optional' },
    { name: 'Medical Card', type: 'text', file: 'optional' },
  ],
  employment_info: [{ name: 'Access Card', type: 'text' }],
  identification_info: [{ name: 'Driving Licence Class', type: 'choice', options: ['B2', 'D', 'E'] }],
  vehicle_info: [{ name: 'Parking Sticker', type: 'text', file: 'optional' }],
  custom_fields: [
    { name: 'Meals', type: 'choice', options: ['Everything', 'No beef', 'Vegetarian'], isRequired: true },
    { name: 'Bus Stop', type: 'text' },
    { name: 'Last Fire Drill', type: 'date' },
    { name: 'House Rules', type: 'text', file: 'required' },
  ],
  work_contact: [{ name: 'Extension', type: 'text' }],
  personal_contact: [{ name: 'Best Time to Call', type: 'choice', options: ['Morning', 'Afternoon', 'Evening'] }],
  emergency_contact: [{ name: 'Nearest Hospital', type: 'text' }],
  my_compensation: [{ name: 'Payslip', type: 'text' }],
  my_bank: [{ name: 'Account Since', type: 'date' }],
  my_statutory: [{ name: 'Tax Agent', type: 'text', file: 'optional' }],
  my_previous_employment_info: [{ name: 'Previous Employer', type: 'text', isRequired: true, file: 'optional' }],
  spouses_details: [{ name: 'Anniversary', type: 'date' }],
  dependents_details: [{ name: 'School Bus', type: 'choice', options: ['Needed', 'Not needed'] }],
  beneficiaries_details: [{ name: 'Share in Per Cent', type: 'text' }],
}

/**
 * Numbered after the sections are joined, so an id is unique across all of them. A question added
 * in the middle moves the ids of those behind it.
 */
export const CUSTOM_FIELDS: CustomField[] = SECTIONS.flatMap((section) =>
  (ASKED[section] ?? []).map((field) => ({ section, ...field })),
).map((field, index) => ({ id: index + 1, ...field }))

/** What somebody filled in. */
export interface CustomValue {
  /** Of a choice the number of the option, counted from 1; of a date the text as it was sent, such as "5 Jan 2024". */
  value: string | null
  file?: { address: string; size: number }
}

/**
 * Both maps find their keys by identity. A field must be the very object from CUSTOM_FIELDS, since
 * a copy with the same id finds nothing.
 */
export type CustomValues = Map<Person, Map<CustomField, CustomValue>>

/**
 * An unanswered field gives a null value, so callers needn't tell a missing person from a missing
 * answer.
 */
const valueOf = ({ profile }: Company, person: Person, field: CustomField): CustomValue =>
  profile.customValues.get(person)?.get(field) ?? { value: null }

function attachmentRecord({ address, size }: NonNullable<CustomValue['file']>) {
  const { type, file, file_extension } = fileRecord(address)
  const file_name = fileNameOf(address)
  return { file, file_name, file_type: type === 'DOCUMENT' ? 2 : 1, file_extension, file_size: size }
}

/** The company's extra fields of a section with what the caller has filled in. */
export const customFieldRecords = ({ company, person }: Call, section: SectionName) =>
  CUSTOM_FIELDS.filter((field) => field.section === section).map((field) => {
    // Fields without an answer are listed too, with a null value and no attachments, so that a
    // form can show them.
    const { value, file } = valueOf(company, person, field)
    return {
      id: field.id,
      name: field.name,
      type: TYPES[field.type],
      value,
      is_required: field.isRequired ? 1 : 0,
      select_options: field.options?.map((option, index) => ({ id: index + 1, value: option })),
      is_enabled_attachment: field.file ? 1 : 0,
      is_required_attachment: field.file === 'required' ? 1 : 0,
      attachments: file ? [attachmentRecord(file)] : [],
    }
  })

/** Those that belong to no section. Here a choice is named by its text, though it is sent back by its number. */
export const otherFieldRecords = (call: Call) =>
  customFieldRecords(call, 'custom_fields').map(({ value, ...field }) => ({
    ...field,
    value: field.select_options?.find(({ id }) => String(id) === value)?.value ?? value,
  }))

/** What the caller was asked of those, and has answered. The answers have numbers of their own. */
export const otherAnswers = ({ company, person }: Call) =>
  [...(company.profile.customValues.get(person) ?? [])]
    .filter(([{ section }]) => section === 'custom_fields')
    .map(([, { value }], index) => ({ id: index + 1, value }))

/**
 * Blank text counts as no answer: it is refused for a required field and stored as null otherwise.
 */
function readValue({ name, type, options = [], isRequired }: CustomField, sent: unknown): string | null {
  const value = text(sent).trim()
  if (!value) {
    if (isRequired) throw refuse(`Please fill in ${name}.`)
    return null
  }
  // All three tests are worked out and the field's type picks one. With three options '2' passes,
  // while '4' and '02' don't, as the numbers are compared as text. A date must have exactly the
  // form of "5 Jan 2024".
  const isValid = {
    text: true,
    choice: options.some((_, index) => String(index + 1) === value),
    date: dayjs(value, 'D MMM YYYY', true).isValid(),
  }[type]
  if (!isValid) throw refuse(`"${value}" can't be taken for ${name}.`)
  return value
}

/** No attachment takes the stored one away, a name alone keeps it, and one with content takes its place. */
function readFile(field: CustomField, stored: CustomValue['file'], sent: unknown) {
  // Without a list of attachments the request says nothing about the file, so the stored one
  // stays.
  if (!Array.isArray(sent)) return { file: stored, uploads: [] }
  if (sent.length === 0) {
    if (field.file === 'required') throw refuse(`Please attach a file to ${field.name}.`)
    return { uploads: [] }
  }
  // Only the first attachment is read. Object() turns null into an empty object, which can be
  // taken apart without an error.
  const { attachment, file_name } = Object(sent[0])
  // Has to come before the next check, so that a file already stored can stay without being sent
  // again.
  if (stored && !attachment) return { file: stored, uploads: [] }
  if (!field.file) throw refuse(`${field.name} takes no attachment.`)
  const uploads = readUploads([{ name: file_name, content: attachment }])
  // Just the address and size go into the answer. The content travels separately in `uploads`
  // until keepCustomFields stores it.
  const [file] = uploads.map((upload) => ({ address: fileOf(upload).file, size: upload.content.length }))
  return { file, uploads }
}

interface Change {
  field: CustomField
  value: CustomValue
  uploads: Upload[]
}

/** Reads everything before anything is kept. */
export function readCustomFields({ company, person, body }: Call): Change[] {
  // A request without custom fields gives no changes and no error.
  const entries = Array.isArray(body.custom_fields) ? body.custom_fields : []
  return entries.map((entry) => {
    const { id, value, attachments } = Object(entry)
    // Also yields the object that serves as the key of the answers.
    const field = CUSTOM_FIELDS.find((one) => one.id === Number(id))
    if (!field) throw refuse('Your company does not ask for this any more.', 404)
    const { file, uploads } = readFile(field, valueOf(company, person, field).file, attachments)
    return { field, value: { value: readValue(field, value), file }, uploads }
  })
}

export function keepCustomFields({ company, person }: Call, changes: Change[]) {
  const { customValues } = company.profile
  // Starts from a copy of the earlier answers, or from nothing for a new person, so fields that
  // weren't sent keep theirs. The copy replaces the old map only after all uploads are kept.
  const values = new Map(customValues.get(person))
  for (const { field, value, uploads } of changes) {
    keepUploads(company, uploads)
    // If a field was sent twice, the later answer wins.
    values.set(field, value)
  }
  customValues.set(person, values)
}
