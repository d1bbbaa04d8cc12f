/** The server writes the same identifier as a number in one place and as text in another. */
export type Id = number | string

export const isSame = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  String(one) === String(other)
