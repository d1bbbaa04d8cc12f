import type { Id } from '../../../api/byValue'
import { text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import type { PickedAttachment } from '../../../ui/attachments'
import type { CustomField } from '../../../ui/customFields'

/** An extra field in a form. */
export interface FilledField extends CustomField {
  /** Takes the place of the stored file once that was removed. */
  picked?: PickedAttachment[]
}

/** What the user has entered, by the fields' identifiers. */
export type Entries = Readonly<Record<Id, Partial<FilledField>>>

/** The fields as the server has them, with what the user has entered on top. */
export const filledWith = (entries: Entries, fields: CustomField[] = []): FilledField[] =>
  fields.map((field) => ({ ...field, ...entries[field.id] }))

const hasInput = ({ type, select_options }: CustomField) =>
  type === 1 || type === 3 || (type === 2 && select_options.length > 0)

/** The names of what has to be filled in and isn't. A field of a type that this version doesn't know can't be. */
export const missingIn = (fields: FilledField[]): string[] =>
  fields.flatMap((field) => {
    const { name, value, attachments = [], picked = [] } = field
    const needsFile = field.is_enabled_attachment && field.is_required_attachment
    return [
      ...(field.is_required && !text(value) && hasInput(field) ? [name] : []),
      ...(needsFile && attachments.length + picked.length === 0 ? [`${name} ${t('common.attachments')}`] : []),
    ]
  })

/**
 * What is sent. A file that is left alone goes by its name. An empty list has the server delete what it has: none is sent
 * where there may be a file of which it didn't say anything.
 */
export const updatesOf = (fields: FilledField[]) =>
  fields.map(({ id, value, is_enabled_attachment, attachments, picked = [] }) => ({
    id,
    value: value ?? null,
    attachments:
      picked.length > 0
        ? picked.map(({ content, name }) => ({ attachment: content, file_name: name }))
        : (attachments?.slice(0, 1).map(({ file_name }) => ({ file_name })) ??
          (is_enabled_attachment ? undefined : [])),
  }))
