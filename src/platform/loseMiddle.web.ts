/** A browser could only leave out the end, by which the names of files differ. There the text wraps. */
export const loseMiddle = {}
