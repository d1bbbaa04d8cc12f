import type { Reply } from './useCall'

export { asText } from './useCall'
export { asWhole } from './usePagedList'

const isEntry = (item: unknown): boolean => item != null

/**
 * The value where it is a list, without entries that hold nothing. In place of an empty one the server also sends null,
 * "", a record or nothing.
 */
export function listFrom<Item>(value: unknown): Item[] {
  if (!Array.isArray(value)) return []
  return value.every(isEntry) ? value : value.filter(isEntry)
}

const isRecord = (item: unknown): item is object => typeof item === 'object' && item !== null && !Array.isArray(item)

/** The names of the fields that hold text. */
type TextsOf<Item> = {
  [Field in keyof Item]-?: NonNullable<Item[Field]> extends string ? Field : never
}[keyof Item]

/** The value as a record, whose named fields are text: the server also writes a name like 2024 as a number. */
export const withTexts = <Item extends object>(item: Item, ...fields: TextsOf<Item>[]): Item => ({
  ...item,
  ...Object.fromEntries(fields.map((field) => [field, textFrom(item[field])])),
})

/** The records of a list, and the text in each of their named fields. */
export const recordsFrom = <Item extends object>(value: unknown, ...fields: TextsOf<Item>[]): Item[] =>
  listFrom<Item>(value)
    .filter(isRecord)
    .map((item) => withTexts(item, ...fields))

/** The value where it is text or a number; nothing where it is missing or a record. */
export const textFrom = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** Every field that holds a list. */
type ListsOf<Data> = { [Field in keyof Data as NonNullable<Data[Field]> extends unknown[] ? Field : never]: [] }

/** The value as a record, with a list in each of the named fields. */
export function recordFrom<Data extends object>(value: unknown, lists: ListsOf<Data>): Data {
  const record = Array.isArray(value) ? {} : Object(value)
  return { ...record, ...Object.fromEntries(Object.keys(lists).map((field) => [field, listFrom(record[field])])) }
}

/** `call(…).then(asList<Colleague>)`: the reply of a call that brings a list. */
export const asList = <Item>(reply: Reply): Reply<Item[]> =>
  reply.ok ? { ...reply, data: listFrom(reply.data) } : reply

/** `call(…).then(asRecords<Folder>('name'))`: the reply of a call that brings such records. */
export const asRecords =
  <Item extends object>(...fields: TextsOf<Item>[]) =>
  (reply: Reply): Reply<Item[]> =>
    reply.ok ? { ...reply, data: recordsFrom(reply.data, ...fields) } : reply

/** `call(…).then(asRecord<Month>({ dates: [] }))`: the reply of a call that brings a record, and the lists in it. */
export const asRecord =
  <Data extends object>(lists: ListsOf<Data>) =>
  (reply: Reply): Reply<Data> =>
    reply.ok ? { ...reply, data: recordFrom(reply.data, lists) } : reply
