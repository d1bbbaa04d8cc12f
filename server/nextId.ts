/** The number for one more record. */
export const nextId = (records: { id: number }[]): number => Math.max(0, ...records.map(({ id }) => id)) + 1
