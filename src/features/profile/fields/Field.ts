import type { ReactElement } from 'react'

import type { Id } from '../../../api/byValue'
import type { LookupEntry } from '../../../reducers/typesReducer'
import { t, type TextKey } from '../../../texts/translator'
import type { PickedAttachment } from '../../../ui/attachments'
import { type SectionView, shows } from '../sectionView'
import type { Contents } from '../StoredRecord'
import type { Lookups } from './useLookups'

/** What a field holds: a text or number, a date such as "2024-03-01", a tick, one of a list, or a picture. */
export type Value = Id | boolean | LookupEntry | PickedAttachment | null
/** What a form holds, by the names of its fields. */
export type Values = Readonly<Record<string, Value>>

/** What a field is drawn with. */
export interface Input {
  /** With the mark that the company's choice of fields asks for. */
  title: string
  value: Value
  /** The value of the field that this one depends on. */
  parent: Value
  /** `more` are further fields that the change brings along. */
  onChange: (value: Value, more?: Values) => void
  /** The form adds a record. */
  isNew: boolean
  lookups: Lookups
  /** Keeps the form busy meanwhile. */
  track: <Result>(work: Promise<Result>) => Promise<Result>
  /** Asks whether to save: the keyboard's return key does in the last field. */
  onSubmit?: () => void
}

/** What a value is judged by. */
export interface Circumstances {
  /** What the field opened with, as text. What the user leaves alone isn't held against them. */
  stored: string
  isListed: boolean
  /** The value of the field that this one depends on. */
  parent: Value
  isParentShown: boolean
  /** The form adds a record. */
  isNew: boolean
  lookups: Lookups
}

/** What every field can be given: when it shows, when it is sent, and what is wrong with its value. */
export interface FieldRules {
  title: TextKey
  /**
   * The section's fields in the company's settings that bring this one. None: only where the company shows all. Left out:
   * always.
   */
  keys?: readonly string[]
  /** Its title carries no mark, though its field is listed. */
  unmarked?: boolean
  /** Whether it shows, as the other values stand. */
  when?: (values: Values, view: SectionView) => boolean
  /** The name of another field, without whose value this one has none. */
  dependsOn?: string
  /** A new record can't do without it: there it always shows. */
  neededToAdd?: boolean
  /** Whether the server is to hear of it. Fields that don't show travel, too. */
  isSent?: (values: Values, view: SectionView) => boolean
  /** Must be filled in wherever it shows, where the company has listed it, or where it has and doesn't show all. */
  required?: 'shown' | 'listed' | 'listedAlone'
  /** What the user is told about the gap, in place of the title in the common text. */
  missing?: TextKey
  /** Where empty isn't the same as missing: there may be nothing to choose, or blanks don't count. */
  isMissing?: (value: Value, about: Circumstances) => boolean | Promise<boolean>
  /** Named among the missing ones, though something is there. */
  isRefused?: (value: string, about: Circumstances) => boolean
  /** What is wrong with the value. */
  fault?: (value: string, about: Circumstances) => TextKey | undefined
}

/**
 * One field of a form. `text`, `date`, `choice` and the others beside this file make them. The functions stand in the order
 * in which a value goes through them, from the record to what the server gets.
 */
export interface Field extends FieldRules {
  /** The record's own name for it. */
  name: string
  /** What the form opens with. */
  begin: (record?: Contents) => Value
  input: (input: Input) => ReactElement
  /** What it holds when the form is saved; nothing when a list that says so can't be had. */
  settle?: (value: Value, parent: Value, lookups: Lookups) => Promise<Value | undefined>
  /** What the server gets; nothing for one that only shows something. */
  send?: (value: Value, values: Values) => object
}

export const isListed = ({ keys = [] }: FieldRules, { listed }: SectionView) => keys.some((key) => listed.includes(key))

export const titleOf = (field: FieldRules, view: SectionView): string =>
  isListed(field, view) && !field.unmarked ? `${t(field.title)}*` : t(field.title)

export const shownFields = (fields: Field[], values: Values, view: SectionView, isNew: boolean): Field[] =>
  fields.filter(
    ({ keys, neededToAdd, when }) => (shows(view, keys) || (isNew && neededToAdd)) && (!when || when(values, view)),
  )

/** The value of the field that this one depends on. */
export const parentOf = ({ dependsOn }: FieldRules, values: Values): Value => (dependsOn && values[dependsOn]) || null

/** What the user has changed, with the values that it was chosen for: a city is none in another country. */
export function ownValues(fields: Field[], values: Values, changes: Values): Values {
  const own = new Set(Object.keys(changes))
  // A field stands below the one that it depends on.
  for (const { name, dependsOn } of fields.toReversed()) if (dependsOn && own.has(name)) own.add(dependsOn)
  return Object.fromEntries([...own].map((name) => [name, values[name] ?? null]))
}

/** What a form opens with; that for a new record without one. */
export const valuesFrom = (fields: Field[], record?: Contents): Values =>
  Object.fromEntries(fields.map(({ name, begin }) => [name, begin(record)]))

/** The values once every list has come that fills some of them; nothing when one can't be had. */
export async function settledValues(fields: Field[], values: Values, lookups: Lookups): Promise<Values | undefined> {
  const settled: Record<string, Value> = { ...values }
  for (const field of fields) {
    if (!field.settle) continue
    const value = await field.settle(values[field.name] ?? null, parentOf(field, values), lookups)
    if (value === undefined) return undefined
    settled[field.name] = value
  }
  return settled
}

/** What the server gets. */
export const bodyFrom = (fields: Field[], values: Values, view: SectionView): object =>
  Object.assign(
    {},
    ...fields
      .filter(({ isSent }) => !isSent || isSent(values, view))
      .map(({ name, send }) => send?.(values[name] ?? null, values)),
  )
