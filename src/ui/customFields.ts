import { type Flag, type Id, isSame } from '../api/byValue'
import { textFrom } from '../api/replyShapes'
import type { StoredAttachment } from './StoredAttachment'

export interface Option {
  id: Id
  value: string
}

/** A field that the company has added to a section of the profile, with what the user has filled in. */
export interface CustomField {
  id: Id
  name: string
  /** 1 text, 2 one of the options, 3 a date. */
  type?: number | string
  /** The text, the option's `id`, or a date such as "5 Jan 2024". */
  value?: string | number | null
  is_required?: Flag
  select_options?: Option[]
  is_enabled_attachment?: Flag
  is_required_attachment?: Flag
  /** Only the first counts. */
  attachments?: StoredAttachment[]
}

/** Every record in a list; a single one counts as a list of one. */
const recordsIn = <Item extends object>(value: unknown): Item[] =>
  [value].flat().filter((item): item is Item => Boolean(item) && typeof item === 'object')

/** The extra fields of a reply. One whose files went unseen would lose them when it is saved. */
export const customFieldsFrom = (value: unknown): CustomField[] =>
  recordsIn<CustomField>(value).map((field) => ({
    ...field,
    name: textFrom(field.name),
    value: typeof field.value === 'object' ? null : field.value,
    select_options: recordsIn<Option>(field.select_options),
    attachments: recordsIn<StoredAttachment>(field.attachments),
  }))

/** What a field says: the text of the chosen option, else the value itself. */
export const customFieldText = ({ value, select_options }: Pick<CustomField, 'value' | 'select_options'>) =>
  select_options?.find(({ id }) => isSame(id, value))?.value ?? value
