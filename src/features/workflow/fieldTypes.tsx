import type { ReactElement } from 'react'

import type { Id } from '../../api/byValue'
import { listFrom, textFrom } from '../../api/replyShapes'
import { t } from '../../texts/translator'
import { convertApiDateTime } from '../../ui/convertApiDateTime'
import { OutlinedDatePicker } from '../../ui/OutlinedDatePicker'
import { OutlinedDropdown } from '../../ui/OutlinedDropdown'
import { OutlinedTextInput } from '../../ui/OutlinedTextInput'
import { openingValue } from '../../ui/wheelValue'
import { minuteAfter, rangeFrom, startingAt } from './dateTimeRange'
import { endOf, startOf, WorkflowDateTimeRangeField } from './WorkflowDateTimeRangeField'
import type { WorkflowDetailField, WorkflowTemplateField } from './WorkflowField'

/** What a field says, or one part of it. */
interface Line {
  heading: string
  content: string
}

interface Input {
  field: WorkflowTemplateField
  /** The label, marked where the field must be filled in. */
  title: string
  value: unknown
  onChange: (value: unknown) => void
}

/** All that is particular to a type of field. Its value is held as it is sent. */
interface FieldType {
  /** What the form opens with, given what an earlier request held. */
  begin: (earlier: unknown, field: WorkflowTemplateField, now: Date) => unknown
  input: (input: Input) => ReactElement
  /** The value in words. What is blank is missing. */
  lines: (label: string, value: unknown) => Line[]
}

/** What can be chosen, without what has no text. */
const optionsOf = ({ select_values }: WorkflowTemplateField) =>
  listFrom<{ value?: Id | null } | null>(select_values).flatMap((option) => {
    const label = textFrom(option?.value)
    return label ? [{ label, value: option?.value }] : []
  })

const text: FieldType = {
  begin: (earlier) => textFrom(earlier) || null,
  input: ({ title, value, onChange }) => (
    <OutlinedTextInput header={title} value={textFrom(value)} onChangeText={onChange} />
  ),
  lines: (label, value) => [{ heading: label, content: textFrom(value) }],
}

const time: FieldType = {
  begin: (earlier, _, now) => openingValue('time', textFrom(earlier), {}, now),
  input: ({ title, value, onChange }) => (
    <OutlinedDatePicker mode="time" placeholder={title} value={textFrom(value)} onChange={onChange} />
  ),
  lines(label, value) {
    const given = textFrom(value)
    return [{ heading: label, content: given && convertApiDateTime(`2000-01-01 ${given}`, 'HH:mm') }]
  },
}

const date: FieldType = {
  begin: (earlier, _, now) => openingValue('date', textFrom(earlier), {}, now),
  input: ({ title, value, onChange }) => (
    <OutlinedDatePicker placeholder={title} value={textFrom(value)} onChange={onChange} />
  ),
  lines: (label, value) => [{ heading: label, content: convertApiDateTime(textFrom(value)) }],
}

const dropdown: FieldType = {
  // What is no longer offered can't be chosen again.
  begin: (earlier, field) => optionsOf(field).find(({ label }) => label === textFrom(earlier))?.value ?? null,
  input: ({ field, title, value, onChange }) => (
    <OutlinedDropdown
      placeholder={title}
      sheetTitle={t('common.select_dropdown', { dropdown_header: field.label })}
      value={textFrom(value)}
      options={optionsOf(field)}
      onSelect={onChange}
    />
  ),
  lines: text.lines,
}

const dateTimeRange: FieldType = {
  begin(earlier, _, now) {
    const { start, end } = rangeFrom(earlier)
    const begins = openingValue('datetime', start, {}, now)
    return startingAt(begins, openingValue('datetime', end || minuteAfter(begins), {}, now))
  },
  input: ({ title, value, onChange }) => (
    <WorkflowDateTimeRangeField title={title} value={rangeFrom(value)} onChange={onChange} />
  ),
  lines(label, value) {
    const { start, end } = rangeFrom(value)
    return [
      { heading: startOf(label), content: convertApiDateTime(start, 'DD MMM YYYY, HH:mm') },
      { heading: endOf(label), content: convertApiDateTime(end, 'DD MMM YYYY, HH:mm') },
    ]
  },
}

/** By the number under which the server knows a type. The company may use types that are not among them. */
export const fieldTypes: Partial<Record<number, FieldType>> = {
  1: text,
  2: time,
  3: date,
  4: dropdown,
  5: dateTimeRange,
}

/** A field of a request in words. */
export function linesOf({ field_type, label, field_value, total_time }: WorkflowDetailField): Line[] {
  const lines = (fieldTypes[field_type] ?? text).lines(label, field_value)
  const content = textFrom(total_time)
  return content ? [...lines, { heading: t('workflow.workflow_form_labels.total_time'), content }] : lines
}
