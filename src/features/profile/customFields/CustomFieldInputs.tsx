/*
 * Lays what the user has entered over the server's fields and draws an input for each result, with
 * a place for one file where the field allows it. Nothing is kept here: each edit travels up from
 * ValueInput or the attachment controls through change into the caller's entries, and comes back
 * down merged by filledWith on the next render. The fields themselves are never altered, so the
 * entries hold only what the user has touched.
 */
import dayjs from 'dayjs'
import type { Dispatch, SetStateAction } from 'react'
import { StyleSheet, View } from 'react-native'

import type { Id } from '../../../api/byValue'
import { day, text } from '../../../api/readers'
import { t } from '../../../texts/translator'
import { AttachmentList } from '../../../ui/AttachmentList'
import { type CustomField, customFieldText } from '../../../ui/customFields'
import { FormDatePicker } from '../../../ui/FormDatePicker'
import { FormDropdown } from '../../../ui/FormDropdown'
import { FormTextInput } from '../../../ui/FormTextInput'
import { StoredAttachments } from '../../../ui/StoredAttachments'
import { type Entries, type FilledField, filledWith } from './FilledField'

interface Props {
  /** As the server has them, so that they stay the same while the user types elsewhere. */
  fields?: CustomField[]
  entries: Entries
  /** A state setter: other fields may have changed while the user was picking a file. */
  onChange: Dispatch<SetStateAction<Entries>>
  track: <Result>(work: Promise<Result>) => Promise<Result>
}

/** The company's extra fields in a form. */
export const CustomFieldInputs = ({ fields, entries, ...form }: Props) =>
  filledWith(entries, fields).map((field) => <Inputs key={field.id} field={field} {...form} />)

interface InputsProps extends Omit<Props, 'fields' | 'entries'> {
  field: FilledField
}

function Inputs({ field, onChange, track }: InputsProps) {
  const { id, name, is_enabled_attachment, attachments = [], picked = [] } = field
  // Merges into the newest entries instead of those of this render. With nothing held, typing "D"
  // in field 7 gives { 7: { value: "D" } }; removing its file then gives { 7: { value: "D",
  // attachments: [] } }, so neither edit wipes out the other.
  const change = (update: (before?: Partial<FilledField>) => Partial<FilledField>) =>
    onChange((held) => ({ ...held, [id]: { ...held[id], ...update(held[id]) } }))

  // Removing the stored file enters an empty attachments list, and that is what brings up the
  // picker on the next render. Only the first stored file is shown, in step with updatesOf, which
  // sends no more than one by name.
  return (
    <View style={styles.field}>
      <ValueInput field={field} onChange={(value) => change(() => ({ value }))} />
      {!is_enabled_attachment ? null : attachments.length > 0 ? (
        <StoredAttachments attachments={attachments.slice(0, 1)} onRemove={() => change(() => ({ attachments: [] }))} />
      ) : (
        <AttachmentList
          heading={t('common.upload_attachment')}
          sheetTitle={t('expense.expense_form_labels.upload_attachment')}
          owner={name}
          attachments={picked}
          max={1}
          onChange={(update) => change((before) => ({ picked: update(before?.picked ?? []) }))}
          track={track}
        />
      )}
    </View>
  )
}

interface ValueProps {
  field: FilledField
  onChange: (value: Id) => void
}

function ValueInput({ field, onChange }: ValueProps) {
  const { name, type, value, is_required, select_options } = field
  // Only the heading gets the asterisk, as in "Licence*"; the placeholders use the bare name.
  const heading = is_required ? `${name}*` : name
  switch (type) {
    case 1:
      return (
        <FormTextInput
          heading={heading}
          placeholder={t('common.textinput_placeholder', { placeholder: name })}
          value={text(value)}
          onChangeText={onChange}
        />
      )
    // The entry holds the option's id, while customFieldText supplies what is displayed for it.
    case 2:
      return (
        <FormDropdown
          heading={heading}
          placeholder={t('common.select_dropdown', { dropdown_header: name })}
          value={customFieldText(field)}
          options={select_options.map((option) => ({ label: option.value, value: option.id }))}
          onSelect={onChange}
        />
      )
    // The chosen day is entered as text such as "5 Jan 2024", and day reads it back for the
    // picker.
    case 3:
      return (
        <FormDatePicker
          heading={heading}
          value={day(value)}
          onChange={(chosen) => onChange(dayjs(chosen).format('D MMM YYYY'))}
        />
      )
    // A type without an input still gets its attachment controls from Inputs, and missingIn
    // doesn't ask for its value.
    default:
      return null
  }
}

const styles = StyleSheet.create({ field: { gap: 8 } })
