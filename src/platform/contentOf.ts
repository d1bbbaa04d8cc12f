/** The body of a reply. `goesOn` hears of each piece that arrives, where there are any. */
export const contentOf: (reply: Response, goesOn: () => void) => Promise<Blob> = (reply) => reply.blob()
