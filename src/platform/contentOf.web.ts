/** The body of a reply. A browser tells of each piece that arrives; a phone couldn't put them together. */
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
