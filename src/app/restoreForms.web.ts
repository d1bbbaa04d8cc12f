/** A browser asks before it lets go of a half-filled page. */
export const restoreForms = async (): Promise<string[]> => []
