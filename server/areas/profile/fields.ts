import { isDay, today } from '../../clock'
import { text } from '../../routes'
import type { Entry } from '../lookups'

export type Value = string | number | null

/** What a field of a record takes, and how replies show it. */
export interface Field {
  /** Gives nothing for what can't be taken. An empty text never comes here: it empties the field. */
  read: (given: string) => Value | undefined
  show: (value: Value, key: string) => object
  /** It has to be filled in: always, or only where the company shows it under this name. */
  required?: true | string
}

const field = (read: Field['read']): Field => ({ read, show: (value, key) => ({ [key]: value }) })

export const words = field((given) => given)
export const digits = field((given) => (/^\d+$/.test(given) ? given : undefined))
export const day = field((given) => (isDay(given) ? given : undefined))
export const pastDay = field((given) => (isDay(given) && given <= today() ? given : undefined))
export const amount = field((given) => (Number(given) >= 0 ? Number(given) : undefined))
/** People sign in by theirs whatever the case in which they type it. */
export const email = field((given) => (/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(given) ? given.toLowerCase() : undefined))
export const phone = field((given) => (/^[+\d][\d ()-]{6,}$/.test(given) ? given : undefined))
export const code = (...codes: number[]) => field((given) => codes.find((one) => String(one) === given))
export const flag: Field = { ...code(0, 1), show: (value, key) => ({ [key]: value ?? 0 }) }

/** An entry of a list, sent by its id and shown by its name too: for "gender_id", unless told otherwise, as "gender". */
export const entryOf = (entries: Entry[], nameKey?: string): Field => ({
  read: (given) => entries.find(({ id }) => String(id) === given)?.id,
  show: (value, key) => {
    const name = key.replace(/_id$/, '')
    return { [nameKey ?? name]: entries.find(({ id }) => id === value)?.name ?? null, [`${name}_id`]: value }
  },
})

/** Replies use another key than requests. */
export const shownAs = (key: string, { show, ...rest }: Field): Field => ({
  ...rest,
  show: (value) => show(value, key),
})

export const required = (of: Field, where: true | string = true): Field => ({ ...of, required: where })

/** What a refusal calls a field: "contact_no" is the contact number. */
export const nameOf = (key: string) => key.replace(/_id$/, '').replace(/_no$/, '_number').replaceAll('_', ' ')

/** What was sent for a field: nothing when it can't be taken. */
export function readField({ read }: Field, sent: unknown): Value | undefined {
  const given = text(sent).trim()
  if (given) return read(given)
  return typeof (sent ?? '') === 'string' ? null : undefined
}
