/** The server writes flags and identifiers as numbers in one place and as text in another. */
export type Flag = number | string | boolean | null | undefined
export type Id = number | string

export const isOn = (flag: unknown): boolean => Boolean(Number(flag))

export const isSame = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  String(one) === String(other)
