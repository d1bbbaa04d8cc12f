/** A phone has no address that could name a scene. */
export const followAddress = (): (() => void) => () => {}
