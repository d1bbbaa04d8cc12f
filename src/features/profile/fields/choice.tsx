import { useEffect, useEffectEvent, useState } from 'react'

import { type Id, isSame } from '../../../api/byValue'
import { id, text } from '../../../api/readers'
import type { LookupEntry } from '../../../reducers/typesReducer'
import { t, type TextKey } from '../../../texts/translator'
import { FormDropdown } from '../../../ui/FormDropdown'
import { FormValueBox } from '../../../ui/FormTextInput'
import { OptionSheet } from '../../../ui/OptionSheet'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import type { Contents } from '../StoredRecord'
import type { Field, FieldRules, Input, Value, Values } from './Field'
import type { LookupName, Lookups } from './useLookups'

export const entryFrom = (value: Value | undefined): LookupEntry | null =>
  value && typeof value === 'object' && 'id' in value ? value : null

interface Options extends FieldRules {
  placeholder?: TextKey
  /** The field of the record with the choice's name; `gender` for `gender_id`, unless it is called otherwise. */
  nameIn?: string
  /** What the identifier is called when it is sent. */
  sentAs?: string
  /** What a new record begins with. */
  first?: () => LookupEntry
}

/** What stands in a field without a choice. */
const hintOf = (title: string, placeholder?: TextKey) =>
  placeholder ? t(placeholder) : t('common.select_dropdown', { dropdown_header: title.replace(/\*$/, '') })

/** What all choices have, wherever they come from. */
function choiceField(name: string, options: Options) {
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

interface FixedOptions extends Options {
  entries: () => LookupEntry[]
}

/** One of a few that never change. */
export function fixedChoice(name: string, { entries, placeholder, ...options }: FixedOptions): Field {
  return {
    ...choiceField(name, options),
    input: ({ title, value, onChange }) => {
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

export interface ListOptions extends Options {
  list: LookupName
  /** Further fields that a choice fills. */
  brings?: (chosen: LookupEntry) => Values
  /** Only a new record has the choice. */
  isFixed?: boolean
  /** The only one there is chooses itself, once the field that this one depends on has been chosen anew. */
  choosesOnlyOne?: boolean
  /** Where there is nothing to choose, the field says what it belongs to. */
  saysParent?: boolean
}

/** Where the list can't be read there may be something to choose. */
export async function hasEntries(lookups: Lookups, list: LookupName, of?: Id): Promise<boolean> {
  const reply = await lookups.read(list, of)
  return !reply.ok || reply.data.length > 0
}

/** What a field holds after the one that it depends on has been chosen anew; a record without a choice has null. */
export const NOT_YET = ''

const onlyOf = (entries: LookupEntry[] = []) => (entries.length === 1 ? entries[0] : undefined)

/** One of a list that the server keeps. */
export function choice(
  name: string,
  { list, isFixed, choosesOnlyOne, saysParent, placeholder, brings, ...options }: ListOptions,
): Field {
  return {
    isMissing: async (value, { isNew, lookups }) => !value && (isNew || !isFixed) && hasEntries(lookups, list),
    ...choiceField(name, options),
    input: (input) =>
      isFixed && !input.isNew ? (
        <TitleValueRow title={t(options.title)} value={entryFrom(input.value)?.name} />
      ) : (
        <ListInput
          {...input}
          {...{ list, choosesOnlyOne, saysParent, placeholder, brings }}
          isDependent={options.dependsOn !== undefined}
        />
      ),
    async settle(value, parent, lookups) {
      const of = entryFrom(parent)
      if (!choosesOnlyOne || value !== NOT_YET || !of) return value
      const reply = await lookups.read(list, of.id)
      return reply.ok ? (onlyOf(reply.data) ?? value) : undefined
    },
  }
}

type ListInputProps = Input &
  Pick<ListOptions, 'list' | 'choosesOnlyOne' | 'saysParent' | 'placeholder' | 'brings'> & { isDependent: boolean }

function ListInput(props: ListInputProps) {
  const { title, value, parent, isDependent, onChange, lookups } = props
  const { list, choosesOnlyOne, saysParent, placeholder, brings } = props
  const [isOpen, setIsOpen] = useState(false)
  const of = entryFrom(parent)
  const isWaiting = isDependent && !of
  const { read, known } = lookups
  const reply = isWaiting ? undefined : known(list, of?.id)
  const entries = reply?.ok ? reply.data : undefined
  // The form takes over the only one when it is saved.
  const chosen = entryFrom(value) ?? (choosesOnlyOne && value === NOT_YET ? onlyOf(entries) : undefined)

  const readFirst = useEffectEvent(() => {
    if (!isWaiting) void read(list, of?.id)
  })
  useEffect(() => readFirst(), [of?.id])

  async function openList() {
    setIsOpen(true)
    // A list that can't be read says so in the field.
    if (!entries && !(await read(list, of?.id)).ok) setIsOpen(false)
  }

  return (
    <>
      <FormValueBox
        heading={title}
        placeholder={hintOf(title, placeholder)}
        textValue={chosen?.name || (saysParent && entries?.length === 0 ? of?.name : undefined)}
        disabled={isWaiting || entries?.length === 0}
        error={reply?.ok === false}
        errorMsg={reply?.message}
        onPress={() => void openList()}
      />
      <OptionSheet
        visible={isOpen}
        title={title}
        options={entries?.map((entry) => ({ label: entry.name, value: entry }))}
        selected={entries?.find(({ id }) => isSame(id, chosen?.id))}
        onChoose={(entry) => {
          // What depends on it stays with the same choice.
          if (!isSame(entry.id, chosen?.id)) onChange(entry, brings?.(entry))
        }}
        onDismiss={() => setIsOpen(false)}
      />
    </>
  )
}
