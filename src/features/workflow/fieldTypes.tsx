import type { ReactElement } from 'react'

import { day, text } from '../../api/readers'
import { t } from '../../texts/translator'
import { writeInWords } from '../../ui/calendarDates'
import { OutlinedDatePicker } from '../../ui/OutlinedDatePicker'
import { OutlinedDropdown } from '../../ui/OutlinedDropdown'
import { OutlinedTextInput } from '../../ui/OutlinedTextInput'
import { openingValue } from '../../ui/wheelValue'
import { dateTimeRange, minuteAfter, startingAt } from './dateTimeRange'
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
  select_values.map(({ value }) => ({ label: text(value), value })).filter(({ label }) => label)

const writing: FieldType = {
  begin: (earlier) => text(earlier) || null,
  input: ({ title, value, onChange }) => (
    <OutlinedTextInput header={title} value={text(value)} onChangeText={onChange} />
  ),
  lines: (label, value) => [{ heading: label, content: text(value) }],
}

const time: FieldType = {
  begin: (earlier, _, now) => openingValue('time', text(earlier), {}, now),
  input: ({ title, value, onChange }) => (
    <OutlinedDatePicker mode="time" placeholder={title} value={text(value)} onChange={onChange} />
  ),
  lines(label, value) {
    const given = text(value)
    return [{ heading: label, content: given && writeInWords(`2000-01-01 ${given}`, 'HH:mm') }]
  },
}

const date: FieldType = {
  begin: (earlier, _, now) => openingValue('date', day(earlier), {}, now),
  input: ({ title, value, onChange }) => (
    <OutlinedDatePicker placeholder={title} value={text(value)} onChange={onChange} />
  ),
  lines: (label, value) => [{ heading: label, content: writeInWords(day(value)) }],
}

const dropdown: FieldType = {
  // What is no longer offered can't be chosen again.
  begin: (earlier, field) => optionsOf(field).find(({ label }) => label === text(earlier))?.value ?? null,
  input: ({ field, title, value, onChange }) => (
    <OutlinedDropdown
      placeholder={title}
      sheetTitle={t('common.select_dropdown', { dropdown_header: field.label })}
      value={text(value)}
      options={optionsOf(field)}
      onSelect={onChange}
    />
  ),
  lines: writing.lines,
}

const period: FieldType = {
  begin(earlier, _, now) {
    const { start, end } = dateTimeRange(earlier)
    const begins = openingValue('datetime', start, {}, now)
    return startingAt(begins, openingValue('datetime', end || minuteAfter(begins), {}, now))
  },
  input: ({ title, value, onChange }) => (
    <WorkflowDateTimeRangeField title={title} value={dateTimeRange(value)} onChange={onChange} />
  ),
  lines(label, value) {
    const { start, end } = dateTimeRange(value)
    return [
      { heading: startOf(label), content: writeInWords(start, 'DD MMM YYYY, HH:mm') },
      { heading: endOf(label), content: writeInWords(end, 'DD MMM YYYY, HH:mm') },
    ]
  },
}

/** By the number under which the server knows a type. The company may use types that are not among them. */
export const fieldTypes: Partial<Record<number, FieldType>> = {
  1: writing,
  2: time,
  3: date,
  4: dropdown,
  5: period,
}

/** A field of a request in words. */
export function linesOf({ field_type, label, field_value, total_time }: WorkflowDetailField): Line[] {
  const lines = (fieldTypes[field_type] ?? writing).lines(label, field_value)
  return total_time
    ? [...lines, { heading: t('workflow.workflow_form_labels.total_time'), content: total_time }]
    : lines
}
