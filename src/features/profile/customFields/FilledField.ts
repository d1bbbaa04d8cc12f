import { isOn } from '../../../api/byValue'
import { t } from '../../../texts/translator'
import type { PickedAttachment } from '../../../ui/attachments'
import type { CustomField } from '../../../ui/customFields'
import type { StoredAttachment } from '../../../ui/StoredAttachments'

/** An extra field as a form holds it. */
export interface FilledField {
  field: CustomField
  value: CustomField['value']
  /** The file that the server keeps, until it is removed. */
  stored?: StoredAttachment
  picked: PickedAttachment[]
}

export const fillIn = (fields: CustomField[]): FilledField[] =>
  fields.map((field) => ({ field, value: field.value, stored: field.attachments?.[0], picked: [] }))

const hasInput = ({ type, select_options }: CustomField) =>
  [1, 3].includes(Number(type)) || (Number(type) === 2 && select_options?.length !== 0)

/** The names of what has to be filled in and isn't. A field of a type that this version doesn't know can't be. */
export const missingIn = (fields: FilledField[]): string[] =>
  fields.flatMap(({ field, value, stored, picked }) => {
    const { name, is_required, is_enabled_attachment, is_required_attachment } = field
    const isBlank = value === undefined || value === null || value === ''
    const needsFile = isOn(is_enabled_attachment) && isOn(is_required_attachment) && !stored && picked.length === 0
    return [
      ...(isOn(is_required) && isBlank && hasInput(field) ? [name] : []),
      ...(needsFile ? [`${name} ${t('common.attachments')}`] : []),
    ]
  })

/** What is sent. A file that is left alone goes by its name; without any, the server deletes what it has. */
export const updatesOf = (fields: FilledField[]) =>
  fields.map(({ field, value, stored, picked }) => ({
    id: field.id,
    value: value ?? null,
    attachments: [
      ...(stored ? [{ file_name: stored.file_name }] : []),
      ...picked.map(({ content, name }) => ({ attachment: content, file_name: name })),
    ],
  }))
