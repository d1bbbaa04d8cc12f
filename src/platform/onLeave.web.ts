/** A browser asks before it lets go of a half-filled page, and who says yes has given it up. */
export const onLeave = () => () => {}
