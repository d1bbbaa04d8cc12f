import { useEffect, useEffectEvent, useState } from 'react'

import { type Id, isSame } from '../../../api/byValue'
import { ifRefused } from '../../../api/reply'
import type { LookupEntry } from '../../../reducers/typesReducer'
import { t } from '../../../texts/translator'
import { FormValueBox } from '../../../ui/FormTextInput'
import { OptionSheet } from '../../../ui/OptionSheet'
import { TitleValueRow } from '../../../ui/TitleValueRow'
import { choiceField, type ChoiceOptions, entryFrom, hintOf } from './choiceField'
import type { Field, Input, Values } from './Field'
import type { LookupName, Lookups } from './useLookups'

export interface ListOptions extends ChoiceOptions {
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

/** Where no answer comes there may be something to choose. */
export async function hasEntries(lookups: Lookups, list: LookupName, of?: Id): Promise<boolean> {
  const reply = await lookups.read(list, of).then(ifRefused([]))
  return !reply.ok || reply.data.length > 0
}

/** What a field holds after the one that it depends on has been chosen anew; a record without a choice has null. */
export const NOT_YET = ''

const onlyOf = (entries: LookupEntry[] = []) => (entries.length === 1 ? entries[0] : undefined)

/** One of a list that the server keeps. */
export function choice(name: string, options: ListOptions): Field {
  const { title, list, isFixed, choosesOnlyOne } = options
  return {
    isMissing: async (value, { isNew, lookups }) => !value && (isNew || !isFixed) && hasEntries(lookups, list),
    ...choiceField(name, options),
    input: (input) =>
      isFixed && !input.isNew ? (
        <TitleValueRow title={t(title)} value={entryFrom(input.value)?.name} />
      ) : (
        <ListInput input={input} options={options} />
      ),
    async settle(value, parent, lookups) {
      const of = entryFrom(parent)
      if (!choosesOnlyOne || value !== NOT_YET || !of) return value
      const reply = await lookups.read(list, of.id).then(ifRefused([]))
      return reply.ok ? (onlyOf(reply.data) ?? value) : undefined
    },
  }
}

function ListInput({ input, options }: { input: Input; options: ListOptions }) {
  const { title, value, parent, onChange, lookups } = input
  const { list, dependsOn, choosesOnlyOne, saysParent, placeholder, brings } = options
  const [isOpen, setIsOpen] = useState(false)
  const of = entryFrom(parent)
  const isWaiting = dependsOn !== undefined && !of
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
