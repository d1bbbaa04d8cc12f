import { id, text } from '../../../api/readers'
import type { LookupEntry } from '../../../reducers/typesReducer'
import { t, type TextKey } from '../../../texts/translator'
import type { Contents } from '../StoredRecord'
import type { FieldRules, Value } from './Field'

export const entryFrom = (value: Value | undefined): LookupEntry | null =>
  value && typeof value === 'object' && 'id' in value ? value : null

export interface ChoiceOptions extends FieldRules {
  placeholder?: TextKey
  /** The field of the record with the choice's name; `gender` for `gender_id`, unless it is called otherwise. */
  nameIn?: string
  /** What the identifier is called when it is sent. */
  sentAs?: string
  /** What a new record begins with. */
  first?: () => LookupEntry
}

/** What stands in a field without a choice. */
export const hintOf = (title: string, placeholder?: TextKey) =>
  placeholder ? t(placeholder) : t('common.select_dropdown', { dropdown_header: title.replace(/\*$/, '') })

/** What all choices have, wherever they come from. */
export function choiceField(name: string, options: ChoiceOptions) {
  const { nameIn = name.replace(/_id$/, ''), sentAs = name, first, ...rules } = options
  return {
    ...rules,
    name,
    begin(record?: Contents): LookupEntry | null {
      if (!record) return first?.() ?? null
      const chosen = id(record[name])
      return chosen === '' ? null : { id: chosen, name: text(record[nameIn]) }
    },
    send: (value: Value) => ({ [sentAs]: entryFrom(value)?.id ?? null }),
  }
}
