import dayjs from 'dayjs'
import { StyleSheet, View } from 'react-native'

import { type Id, isOn } from '../../../api/byValue'
import { textFrom } from '../../../api/replyShapes'
import { t } from '../../../texts/translator'
import { AttachmentList } from '../../../ui/AttachmentList'
import { customFieldText } from '../../../ui/customFields'
import { FormDatePicker } from '../../../ui/FormDatePicker'
import { FormDropdown } from '../../../ui/FormDropdown'
import { FormTextInput } from '../../../ui/FormTextInput'
import { StoredAttachments } from '../../../ui/StoredAttachments'
import { dayFrom, SHOWN_DATE } from '../dayFrom'
import type { FilledField } from './FilledField'

type Change = (update: (before: FilledField[]) => FilledField[]) => void

interface Props {
  fields: FilledField[]
  /** Takes a state setter: other fields may have changed while the user was picking a file. */
  onChange: Change
  track: <Result>(work: Promise<Result>) => Promise<Result>
}

/** The company's extra fields in a form. */
export const CustomFieldInputs = ({ fields, onChange, track }: Props) =>
  fields.map((filled, index) => (
    <Inputs
      key={index}
      filled={filled}
      change={(update) =>
        onChange((held) => held.map((one, place) => (place === index ? { ...one, ...update(one) } : one)))
      }
      track={track}
    />
  ))

interface InputsProps {
  filled: FilledField
  change: (update: (before: FilledField) => Partial<FilledField>) => void
  track: Props['track']
}

function Inputs({ filled, change, track }: InputsProps) {
  const { field, stored, picked } = filled
  return (
    <View style={styles.field}>
      <ValueInput filled={filled} onChange={(value) => change(() => ({ value }))} />
      {!isOn(field.is_enabled_attachment) ? null : stored ? (
        <StoredAttachments attachments={[stored]} onRemove={() => change(() => ({ stored: undefined }))} />
      ) : (
        <AttachmentList
          heading={t('common.upload_attachment')}
          sheetTitle={t('expense.expense_form_labels.upload_attachment')}
          owner={field.name}
          attachments={picked}
          max={1}
          onChange={(update) => change((before) => ({ picked: update(before.picked) }))}
          track={track}
        />
      )}
    </View>
  )
}

interface ValueProps {
  filled: FilledField
  onChange: (value: Id) => void
}

function ValueInput({ filled: { field, value }, onChange }: ValueProps) {
  const heading = isOn(field.is_required) ? `${field.name}*` : field.name
  switch (Number(field.type)) {
    case 1:
      return (
        <FormTextInput
          heading={heading}
          placeholder={t('common.textinput_placeholder', { placeholder: field.name })}
          value={textFrom(value)}
          onChangeText={onChange}
        />
      )
    case 2:
      return (
        <FormDropdown
          heading={heading}
          placeholder={t('common.select_dropdown', { dropdown_header: field.name })}
          value={textFrom(customFieldText({ value, select_options: field.select_options }))}
          options={(field.select_options ?? []).map((option) => ({ label: option.value, value: option.id }))}
          onSelect={onChange}
        />
      )
    case 3:
      return (
        <FormDatePicker
          heading={heading}
          value={dayFrom(value)}
          onChange={(chosen) => onChange(dayjs(chosen).format(SHOWN_DATE))}
        />
      )
    default:
      return null
  }
}

const styles = StyleSheet.create({ field: { gap: 8 } })
