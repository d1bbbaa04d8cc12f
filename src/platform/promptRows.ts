/** A phone draws the next rows of a list in time by itself. */
export {}
