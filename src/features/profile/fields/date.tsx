import { day, moment } from '../../../api/readers'
import { t, type TextKey } from '../../../texts/translator'
import { notify } from '../../../ui/dialogs'
import { OutlinedDatePicker } from '../../../ui/OutlinedDatePicker'
import type { Field, FieldRules, Values } from './Field'

interface Options extends FieldRules {
  /** Stands in the empty field, and above its value; else the title does. */
  placeholder?: TextKey
  /** The last date that there is to choose. */
  max?: () => string
  /** What a new record begins with. */
  first?: () => string
  /** Why a date can't be chosen. */
  refusal?: (date: string) => TextKey | undefined
  /** Further fields that a chosen date fills. */
  brings?: (date: string) => Values
}

export function date(name: string, { placeholder, max, first, refusal, brings, ...rules }: Options): Field {
  return {
    ...rules,
    name,
    // One that can't be read isn't lost when the form is saved.
    begin: (record) => (record ? day(record[name]) || moment(record[name]) : (first?.() ?? '')),
    input: ({ title, value, onChange }) => (
      <OutlinedDatePicker
        placeholder={placeholder ? t(placeholder) : title}
        max={max?.()}
        value={day(value)}
        onChange={(chosen) => {
          const reason = refusal?.(chosen)
          if (reason) void notify(t(reason))
          else onChange(chosen, brings?.(chosen))
        }}
      />
    ),
    send: (value) => ({ [name]: value || null }),
  }
}
