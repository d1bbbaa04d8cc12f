import { isSame } from '../api/byValue'
import { asItCame, flag, id, number, oneOrMore, type Read, record, text, type ValueOf } from '../api/readers'
import { type StoredAttachment, storedAttachment } from './StoredAttachment'

/** Where the server says nothing of a file there may be one. */
const attachments: Read<StoredAttachment[] | undefined> = (value) =>
  value == null ? undefined : oneOrMore(storedAttachment)(value)

/** A field that the company has added to a section of the profile, with what the user has filled in. */
const customField = record({
  id,
  name: text,
  /** 1 text, 2 one of the options, 3 a date. */
  type: number,
  /** The text, the option's `id`, or a date such as "5 Jan 2024". That of any other type goes back as it came. */
  value: asItCame,
  is_required: flag,
  select_options: oneOrMore(record({ id, value: text })),
  is_enabled_attachment: flag,
  is_required_attachment: flag,
  /** Only the first counts. */
  attachments,
})
export type CustomField = ValueOf<typeof customField>

/** A choice may be stored as its text, which the server doesn't take back. */
function withOptionId(field: CustomField): CustomField {
  const { value, select_options } = field
  if (select_options.some(({ id }) => isSame(id, text(value)))) return field
  const named = select_options.find((option) => option.value && option.value === text(value))
  return named ? { ...field, value: named.id } : field
}

export const customFields: Read<CustomField[]> = (value) => oneOrMore(customField)(value).map(withOptionId)

/** What a field says: the text of the chosen option, else the value itself. */
export const customFieldText = ({ value, select_options }: CustomField): string =>
  select_options.find(({ id }) => isSame(id, text(value)))?.value ?? text(value)
