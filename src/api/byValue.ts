/** The server writes the same identifier as a number in one place and as text in another. */
export type Id = number | string

/**
 * An identifier as a piece of a path. A text from a message can't lead to another path; a number goes back as it came.
 */
export const inPath = (id: Id): Id => (typeof id === 'number' ? id : encodeURIComponent(id))

export const isSame = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  String(one) === String(other)
