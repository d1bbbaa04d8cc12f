/** The server writes the same identifier as a number in one place and as text in another. */
export type Id = number | string

/** As a piece of a path, which a text from a message may not leave. A number goes back as it came. */
export const inPath = (id: Id): Id => (typeof id === 'number' ? id : encodeURIComponent(id))

export const isSame = (one: Id | null | undefined, other: Id | null | undefined): boolean =>
  String(one) === String(other)
