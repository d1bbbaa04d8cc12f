import dayjs from 'dayjs'

import type { Id } from './byValue'

/**
 * Makes of anything that the server may write what the application counts on. A record says once what it holds, and its
 * type follows:
 *
 *     export const colleague = record({ employment_info_id: id, name: text, reporting: maybe(record({ manager: text })) })
 *     export type Colleague = ValueOf<typeof colleague>
 *
 *     call(…).then(as(list(colleague)))
 *
 * What has been read can be read again.
 */
export type Read<Value> = (value: unknown) => Value
export type ValueOf<Reader> = Reader extends Read<infer Value> ? Value : never

/** An empty record may come as an empty list. */
const isNothing = (value: unknown): boolean =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && value.length === 0)

const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/** 2024 is "2024"; what is missing, or no text at all, is "". */
export const text: Read<string> = (value) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** "7.50" is 7.5. What is missing isn't 0, but undefined. */
export const number: Read<number | undefined> = (value) => {
  const written = text(value).trim()
  return written && Number.isFinite(Number(written)) ? Number(written) : undefined
}

/** True for 1, "1" and true. */
export const flag: Read<boolean> = (value) => value === true || Boolean(number(value))

/** An identifier, as it came, since it goes back to the server. */
export const id: Read<Id> = (value) => (typeof value === 'number' ? value : text(value))

/** A value that a form shows and sends back: as it came, and null where it was null. */
export const entered: Read<Id | null> = (value) => (value == null ? null : id(value))

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec']

/** "2026-12-19", "Sat, 19 Dec 2026" and "December 19, 2026", with whatever stands behind them. */
const DATES = [
  /^(?<year>\d{4})[-/](?<month>\d{1,2})[-/](?<date>\d{1,2})(?<rest>.*)$/,
  /^(?:[a-z]+,? )?(?<date>\d{1,2})[ -](?<month>[a-z]{3,})[ ,-]+(?<year>\d{4}),?(?<rest>.*)$/i,
  /^(?:[a-z]+,? )?(?<month>[a-z]{3,}) (?<date>\d{1,2}),? (?<year>\d{4}),?(?<rest>.*)$/i,
]

/** "2026-12-18T16:00:00.000000Z" is the beginning of 19 December in Malaysia. */
const ZONED = /^\d{4}-\d\d-\d\dT.*(Z|[+-]\d\d:?\d\d)$/

/**
 * A local date and what stands behind it: "2026-12-19 09:00", also from "19 Dec 2026, 09:00", which the engine of a phone
 * can't read. The year 0 stands for no date.
 */
export const moment: Read<string> = (value) => {
  const written = text(value).trim()
  if (ZONED.test(written)) return dayjs(written).format('YYYY-MM-DD HH:mm:ss')
  const { year, month = '', date = '', rest } = DATES.map((form) => form.exec(written)?.groups).find(Boolean) ?? {}
  if (year === '0000') return ''
  const inFigures = Number(month) || MONTHS.indexOf(month.slice(0, 3).toLowerCase()) + 1
  return inFigures ? [year, String(inFigures).padStart(2, '0'), date.padStart(2, '0')].join('-') + rest : written
}

/** "2026-12-19", whatever time stands behind it. */
export const day: Read<string> = (value) => /^\d{4}-\d\d-\d\d/.exec(moment(value))?.[0] ?? ''

/** One of the values that the application knows; the first where it is none of them. */
export const oneOf =
  <const Known extends string | number>(first: Known, ...others: Known[]): Read<Known> =>
  (value) =>
    others.find((known) => String(known) === text(value)) ?? first

/** Undefined where something is missing and that matters. */
export const maybe =
  <Value>(read: Read<Value>): Read<Value | undefined> =>
  (value) =>
    isNothing(value) ? undefined : read(value)

/** A list without entries that hold nothing. In place of an empty one the server also sends null, "" or a record. */
export const list =
  <Item>(read: Read<Item>): Read<Item[]> =>
  (value) =>
    Array.isArray(value) ? value.filter((item) => !isNothing(item)).map(read) : []

/** A list of records. In its place the server may send the only one, or a text or an empty record for none. */
export const oneOrMore =
  <Item>(read: Read<Item>): Read<Item[]> =>
  (value) =>
    [value]
      .flat()
      .filter((item) => isRecord(item) && Object.keys(item).length > 0)
      .map(read)

type Fields = Record<string, Read<unknown>>
type Missing<Of extends Fields> = { [Name in keyof Of]: undefined extends ValueOf<Of[Name]> ? Name : never }[keyof Of]

/** The fields that a reader has named in a record. All others are on no screen. */
const named = new WeakMap<object, string[]>()
export const namedFields = (value: object): string[] => named.get(value) ?? Object.keys(value)

/** The record that `record` makes of such fields. One that may be undefined may also be left out. */
export type RecordOf<Of extends Fields> = { [Name in Exclude<keyof Of, Missing<Of>>]: ValueOf<Of[Name]> } & {
  [Name in Missing<Of>]?: ValueOf<Of[Name]>
}

/** A record with these fields read. All other fields stay, for whoever the record is handed on to. */
export function record<const Of extends Fields>(fields: Of): Read<RecordOf<Of>> {
  const readers = Object.entries(fields)
  return (value) => {
    const read: Record<string, unknown> = isRecord(value) ? { ...value } : {}
    for (const [name, reader] of readers) read[name] = reader(read[name])
    if (readers.length > 0) named.set(read, Object.keys(fields))
    return read as RecordOf<Of>
  }
}

/** A value that is only handed on. */
export const asItCame: Read<unknown> = (value) => value
