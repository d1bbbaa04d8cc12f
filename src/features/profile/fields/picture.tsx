/*
 * Shows a record's picture and lets the user replace or remove it. The value has three forms,
 * which `send` tells apart: the stored address as text, a picked attachment, or an empty text
 * after removal.
 */
import { text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import type { PickedAttachment } from '../../../ui/attachments'
import { notify, warn } from '../../../ui/dialogs'
import { announceAdded, pickAttachment } from '../../../ui/pickAttachment'
import { SingleAttachmentField } from '../../../ui/SingleAttachmentField'
import type { Field, FieldRules, Input, Value } from './Field'

const pickedFrom = (value: Value): PickedAttachment | undefined =>
  value && typeof value === 'object' && 'content' in value ? value : undefined

/** A picture from the user's photos. What the record holds is its address. */
export function picture(name: string, { nameKey, ...rules }: FieldRules & { nameKey: string }): Field {
  return {
    ...rules,
    name,
    begin: (record) => text(record?.[name]),
    input: (input) => <PictureInput {...input} />,
    send(value) {
      // A stored address gives `{}`, so neither key is sent. A picked picture sends its content
      // and name, and an empty value sends '' for both.
      const picked = pickedFrom(value)
      // The one that the server has stays when nothing is said of it.
      return value && !picked ? {} : { [name]: picked?.content ?? '', [nameKey]: picked?.name ?? '' }
    },
  }
}

function PictureInput({ title, value, onChange, track }: Input) {
  const picked = pickedFrom(value)

  async function pick() {
    // Asks only before a picture picked in this form is replaced, not before a stored one is.
    if (picked && !(await warn(t('profile.family_card.document_change_alert')))) return
    // A rejection becomes a text here, so the next line shows it like any other message.
    const attachment = await track(pickAttachment('library')).catch(() => t('common.please_retry'))
    if (typeof attachment === 'string') return notify('', attachment)
    if (!attachment) return
    onChange(attachment)
    announceAdded(attachment)
  }

  return (
    <SingleAttachmentField
      heading={title}
      source={picked?.uri ?? (text(value) || undefined)}
      name={picked?.name}
      onPress={() => void pick()}
      onRemove={() => onChange('')}
    />
  )
}
