/** The value where it is text or a number; nothing where it is missing or a record. */
export const textFrom = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''
