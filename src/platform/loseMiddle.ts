/** Keeps a text to one line, of which the middle is left out when it has no room. */
export const loseMiddle = { numberOfLines: 1, ellipsizeMode: 'middle' } as const
