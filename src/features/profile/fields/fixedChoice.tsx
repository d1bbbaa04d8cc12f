/*
 * Makes a choice whose entries come from a function that the caller passes, so no lookups are
 * read; `choiceField` supplies the opening value and what is sent.
 */
import { isSame } from '../../../api/byValue'
import type { LookupEntry } from '../../../reducers/typesReducer'
import { FormDropdown } from '../../../ui/FormDropdown'
import { choiceField, type ChoiceOptions, entryFrom, hintOf } from './choiceField'
import type { Field } from './Field'

interface FixedOptions extends ChoiceOptions {
  entries: () => LookupEntry[]
}

/** One of a few that never change. */
export function fixedChoice(name: string, { entries, placeholder, ...options }: FixedOptions): Field {
  return {
    ...choiceField(name, options),
    input: ({ title, value, onChange }) => {
      // The name comes from the entry with the same identifier; one that is no longer among the
      // entries still shows under the record's name.
      const chosen = entryFrom(value)
      return (
        <FormDropdown
          heading={title}
          placeholder={hintOf(title, placeholder)}
          value={(entries().find(({ id }) => isSame(id, chosen?.id)) ?? chosen)?.name}
          options={entries().map((entry) => ({ label: entry.name, value: entry }))}
          onSelect={onChange}
        />
      )
    },
  }
}
