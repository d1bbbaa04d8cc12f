/**
 * The body of a reply. Raises unless all of it has come: Android hands out what came of it. `goesOn` is for browsers, which
 * tell of each piece that arrives.
 */
export const contentOf: (reply: Response, goesOn: () => void) => Promise<Blob> = async (reply) => {
  const content = await reply.blob()
  const isPacked = reply.headers.has('Content-Encoding')
  const length = isPacked ? 0 : Number(reply.headers.get('Content-Length'))
  if (content.size < length) throw new Error(`${content.size} of ${length} bytes have come`)
  return content
}
