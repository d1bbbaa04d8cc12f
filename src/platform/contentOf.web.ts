/** The body of a reply. `goesOn` hears of each piece that arrives. A browser raises by itself unless all of it comes. */
export async function contentOf(reply: Response, goesOn: () => void): Promise<Blob> {
  if (!reply.body) return reply.blob()
  const pieces: BlobPart[] = []
  const reader = reply.body.getReader()
  for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
    pieces.push(piece.value)
    goesOn()
  }
  return new Blob(pieces, { type: reply.headers.get('Content-Type') ?? '' })
}
